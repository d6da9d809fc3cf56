/*
 * Turns one long text, a bank of speaking questions with model answers, into the talks and
 * questions that answers and topic records are built on. It is parsed once, as the module loads:
 * empty lines cut it into talks, line breaks into a heading and its questions, and bars into
 * fields. TALKS keeps the questions under their talk, while QUESTIONS lists them in one row with
 * the talk attached to each. A counter runs through all talks, so the order of the text decides
 * the ids.
 */
import { table } from '../data/table.ts';

/** A talk is its heading, "part | type | name | new", and a line for each question with two model answers. */
const BANK = String.raw`
1 | 地点 | Hometown
Where is your hometown? | My hometown is Suzhou, in the east of China. It is near Shanghai and it is famous for its gardens. | I come from Suzhou, a canal city about half an hour from Shanghai by train. It is best known for its classical gardens, which draw visitors from all over the world. I lived there until I left for university, so I still know every lane of the old town by heart.
What do you like most about it? | I like the food most. There are many small noodle shops, and they are cheap and delicious. | What I love most is the pace of life. Although it is a big city, people still take time for a pot of tea by the river.
Has your hometown changed much in recent years? | Yes, it has changed a lot. We have a subway now, and there are more tall buildings. | Enormously. What used to be farmland is now a business district, though thankfully the old town has been preserved.
Is it a good place for young people? | I think so, because there are many companies and it is easy to find a job. | On the whole, yes. There are plenty of openings in technology, and rents are far more affordable than in Shanghai.
Would you like to live there in the future? | Yes, I would, because my parents and my old friends live there. | Eventually, yes. I would like to work abroad for a few years first, but I can see myself settling down there.

1 | 事件 | Work or study
Do you work or are you a student? | I am a student. I study software engineering and this is my last year. | I am in my final year of a software engineering degree, so most of my time goes into my graduation project.
Why did you choose your subject? | I liked computers when I was a child, and I think it is useful for finding work. | I have always been curious about how things work, and programming lets me turn an idea into something people use.

1 | 事物 | Art & music? | new
Do you play a musical instrument? | I played the piano when I was young, but now I do not have time to practise. | I took piano lessons for six years. I am rather rusty now, but I still play when I need to unwind.
How often do you visit art galleries? | Not very often, maybe twice a year. I usually go with my friends. | Only once in a while, to be honest, usually when there is an exhibition that everyone is talking about.

1 | 人物 | Friends
How often do you see your friends? | I see them every weekend. We usually have dinner or watch a film. | We try to catch up at least once a week, even if it is only for a quick bite after class.
What makes a good friend? | A good friend is honest and helps you when you have a problem. | Above all, reliability. I value people who tell me the truth and stand by me when things go wrong.

1 | 事物 | Weather | new
What kind of weather do you like best? | I like sunny days in autumn, because it is not too hot or too cold. | Nothing beats a crisp autumn day, when the sky is clear and it is cool enough for a long walk.
Does the weather affect your mood? | Yes. When it rains for many days, I feel tired and want to stay at home. | Definitely. A week of drizzle leaves me sluggish, whereas a bit of sunshine lifts my spirits at once.

1 | 人物 | Neighbours
Do you know your neighbours well? | Not very well. We say hello in the lift, but we do not talk much. | Only by sight, I am afraid. People in my block keep themselves to themselves.
How can neighbours help each other? | They can collect parcels or look after pets when you are away. | Mostly in small ways, such as taking in a parcel or keeping an eye on an elderly person who lives alone.

1 | 事件 | Cooking
Do you enjoy cooking? | Yes, but I can only cook simple dishes, like eggs with tomatoes. | I do, although I am no expert. Chopping vegetables is strangely relaxing after a day at the screen.
Who taught you to cook? | My grandmother taught me during the summer holidays. | I picked up the basics from my grandmother, and the rest came from videos and a lot of trial and error.

1 | 地点 | Parks | new
Is there a park near your home? | Yes, there is a small park with a lake. It takes five minutes to walk there. | There is one just round the corner, with a lake and a running track that gets packed in the evening.
What do people do in parks in your country? | Old people dance or do tai chi, and children fly kites. | It depends on the hour. Mornings belong to pensioners doing tai chi, while families take over at weekends.

1 | 事物 | Mobile phones
What do you use your phone for most? | I use it to chat with friends, pay in shops and listen to music. | Practically everything, from paying for breakfast to reading papers, though messaging takes up the most time.
Could you live without it for a week? | It would be difficult, because I never carry cash. | I would struggle at first, but I suspect that I would sleep better and get far more done.

1 | 事件 | Morning routines
What do you usually do in the morning? | I get up at seven, have breakfast and ride my bike to class. | I am an early riser, so I tend to go for a short run and plan my day over a cup of coffee.
Is breakfast important to you? | Yes. If I do not eat breakfast, I cannot study well. | Absolutely. Whenever I skip it, I run out of energy by ten and find it hard to concentrate.

1 | 人物 | Teachers | new
Do you have a favourite teacher? | Yes, my English teacher in middle school. She was kind and funny. | My physics teacher stands out. He had a gift for making abstract ideas feel like common sense.
Would you like to be a teacher? | Maybe not, because I am not very patient with children. | I have toyed with the idea, but I doubt that I have the patience that the job demands.

1 | 地点 | Libraries
How often do you go to a library? | I go almost every day before exams, because it is quiet. | During term I practically live there. Being surrounded by people who are working keeps me on track.
Do you prefer paper books or e-books? | I prefer paper books, because they are better for my eyes. | For novels I prefer paper, but e-books are much handier when I need to look something up.

2 | 人物 | A person who inspires you | new
Describe a person who inspires you.\nYou should say:\n· who this person is\n· how you know them\n· what they have done\nand explain why they inspire you. | I want to talk about my aunt. She is a doctor in a small town, and I stayed with her every summer. She often worked at night, but she was always friendly to her patients. When she was forty, she went back to university. She inspires me because she never stops learning. | The person who comes to mind is my aunt, who runs a clinic in a remote town. I spent my summers with her and saw her answer the door at all hours without a word of complaint. At forty she went back to university to specialise in children's medicine, studying after full days at work. Whenever I am tempted to give up, I remind myself of what she took on.

2 | 地点 | A quiet place
Describe a quiet place you like to go to.\nYou should say:\n· where it is\n· when you go there\n· what you do there\nand explain why you like it. | My quiet place is a bookshop near my university. I go there on Sunday mornings, when there are few people. I buy a coffee and read by the window. I like it because I can forget about my homework for a while. | There is a second-hand bookshop tucked away behind my campus, which hardly anyone seems to know about. I drop in on Sunday mornings, settle into the armchair by the window and lose track of time. Since I share a room with three others, it is the one place where I can hear myself think.

2 | 事物 | A useful gift
Describe a useful gift you have received.\nYou should say:\n· what it is\n· who gave it to you\n· how you use it\nand explain how you felt about it. | My father gave me a bicycle when I started university. It is blue and very light. I ride it to class every day, and sometimes to the sea. I was very happy, because it saves me a lot of time. | When I left for university, my father gave me his old road bike, which he had secretly restored. I rely on it to get around campus, and at weekends I take it along the coast. I was deeply touched, because I knew how many evenings he must have put into it.

2 | 事件 | A difficult decision | new
Describe a difficult decision you have made.\nYou should say:\n· what it was\n· when you made it\n· who helped you\nand explain why it was difficult. | Last year I decided to study abroad. I also had a job offer, so I thought about it for two months. My parents and my teacher gave me advice. It was difficult because studying abroad is expensive. | Last spring I had to choose between a job offer and a master's degree abroad. I weighed up the pros and cons for weeks, until my tutor asked which I would regret missing in ten years. Turning down a steady income was daunting, but I am convinced that it was the right call.

3 | 人物 | Role models | new
Who do young people look up to today? | Many young people like singers and sports stars, because they see them online. | Celebrities get most of the attention, but I think that founders and scientists are gaining ground.
Should famous people behave better than others? | Yes, because children copy what they do. | To some extent. Influence brings responsibility, yet it is unrealistic to expect anyone to be flawless.
Can parents be good role models? | Of course. Children learn good habits from their parents every day. | They are the most powerful ones, since children imitate what adults do rather than what they say.

3 | 地点 | Noise in cities
Why are cities getting noisier? | There are more cars, and many new buildings are being built. | It comes down to density. More residents mean more traffic, more deliveries and endless construction.
What can governments do about noise? | They can make rules and plant more trees beside the roads. | They could restrict building work at night and invest in electric buses, which are far quieter.
Do some people work better with noise? | Yes, some people like to study in cafés with music. | Apparently so. A steady hum can mask distractions, which may explain why cafés are full of laptops.

3 | 事物 | Giving gifts
When do people give gifts in your country? | People give gifts at birthdays, weddings and the Spring Festival. | Mainly at festivals and weddings, although red envelopes have largely replaced actual presents.
Is an expensive gift always better? | No. I think a gift is good if the person really needs it. | Not at all. A costly present can put people under pressure, whereas a thoughtful one shows that you know them.
Will people give fewer things in the future? | Maybe. People may give tickets or trips instead. | I expect so. As homes fill up, experiences are becoming more appealing than possessions.

3 | 事件 | Making decisions
What decisions do teenagers have to make? | They have to choose their subjects and their university. | The biggest is what to study, which is a lot to ask of someone with so little experience.
Is it better to decide quickly or slowly? | For small things quickly, but for important things slowly. | It depends on what is at stake. If a choice can be undone, hesitating usually costs more than a mistake.
Should computers make decisions for us? | They can give us advice, but people should decide. | For routine matters, why not? But where lives are affected, a person must remain accountable.
`;

/**
 * The second field of each heading in the bank is one of these four, spelt the same. The parsing
 * does not compare them, so a heading with another type still becomes a talk, and this list has to
 * be extended by hand.
 */
export const TALK_TYPES = ['人物', '事物', '事件', '地点'];

/**
 * The id given out last. It lives outside the map so that it runs on from talk to talk: Hometown
 * takes 1 to 5, Work or study 6 and 7, and the bank ends at 43. It must stand above TALKS, whose
 * callbacks raise it while the module loads; declared further down, it would stop the load with a
 * ReferenceError.
 */
let lastTopic = 0;

/**
 * trim takes off the line breaks at both ends of the template; with the first one left in, the
 * first block would open with an empty line that passes for its heading. The cut needs two line
 * breaks in a row, so an empty line without spaces must stand between talks and none inside one.
 * The \n written in the part 2 questions is not cut, because String.raw keeps it as a backslash
 * and a letter.
 */
export const TALKS = BANK.trim()
  .split('\n\n')
  .map((block, index) => {
    // The first block gives the heading "1 | 地点 | Hometown" and five lines of questions. split
    // yields at least one string, so the default for the heading never comes into play.
    const [heading = '', ...lines] = block.split('\n');
    // The separator is a bar with a space on each side, so a bar without both spaces would stay
    // part of a name. A heading of three fields leaves isNew undefined.
    const [part, talk_type = '', talk_name = '', isNew] = heading.split(' | ');
    // The id is the talk's place in the bank, from 1, so a talk put in anywhere but at the end
    // renumbers those after it. The part becomes a number because answers.ts compares it with 2 by
    // ===, which text would never equal. The third block gives id 3, talk_name "Art & music?",
    // talk_part 1 and talk_type 事物.
    const talk = { id: index + 1, talk_name, talk_part: Number(part), talk_type };
    // The names follow the order of the fields in a line: the question, the plainer answer, the
    // richer one. The heading is already cut off here, or it would be read as a question too.
    const topics = table(['topic', 'essay6', 'essay7'], lines.join('\n')).map((texts, place) => {
      // Raised before use, so ids begin at 1 and 0 belongs to no question. A question added in the
      // middle moves the ids after it, and with them what the fixed ids in answers.ts point to,
      // where 28 is the first question of part 2 and 32 the first of part 3. The names of the
      // sounds in topicRecord.ts contain the id as well.
      lastTopic += 1;
      // topic comes after the spread, so the text with real line breaks replaces the raw one. The
      // bank has to write a break as \n, since a real one would end the question's line; only the
      // question is converted, not the answers. The id is unique in the whole bank, while topic_no
      // starts again in each talk: the first question of Work or study has id 6 and topic_no 1.
      return {
        ...texts,
        topic: texts.topic.replaceAll('\\n', '\n'),
        id: lastTopic,
        topic_no: place + 1,
      };
    });
    // Presence decides, not the word: any text in the fourth field gives true, and a missing field
    // gives false.
    return { ...talk, isNew: Boolean(isNew), topics };
  });

/**
 * Derived from the parsed value, so a field added above reaches the type without a second list to
 * keep in step.
 */
export type Talk = (typeof TALKS)[number];

/**
 * Each entry is a copy of a topic, but the talk in it is shared by all questions of that talk. The
 * topics inside the talk carry no talk of their own, so there is no cycle, though a question
 * turned into JSON brings its whole talk along. The order is that of the ids, which puts id n at
 * index n - 1; answers.ts relies on this.
 */
export const QUESTIONS = TALKS.flatMap((talk) => talk.topics.map((topic) => ({ ...topic, talk })));

/**
 * Contains the talk, so code that holds a question can read its part without another search.
 */
export type Question = (typeof QUESTIONS)[number];

/**
 * Accepts an id as text or number: "12" and 12 find the same question. Text that is no number
 * becomes NaN, which equals nothing, and null or empty text becomes 0, below the first id. In
 * these cases, as for an id past the end, the result is undefined, which the caller must handle.
 */
export const questionOf = (id: unknown) => QUESTIONS.find((question) => question.id === Number(id));
