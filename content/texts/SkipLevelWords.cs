namespace Brondelix.Content;

/// What the game offers players who are stuck, and what the heroes think of it.
public sealed class SkipLevelWords : Glossary
{
    protected override string Lines => """
        Skip/Offer | Skip the level | Passer le niveau | Пропустить уровень | ステージをスキップ | 스테이지 건너뛰기 | 跳过本关 | 跳過本關
        Skip/Ask | Ask your friends | Demander aux amis | Спросить друзей | なかまに相談する | 친구들에게 묻기 | 问问伙伴们 | 問問夥伴們
        Skip/Title | What now? | Et maintenant ? | Что теперь? | どうする？ | 이제 어쩌죠? | 怎么办？ | 怎麼辦？
        Skip/SkipTitle | Skip this level? | Passer ce niveau ? | Пропустить уровень? | スキップする？ | 건너뛸까요? | 要跳过本关吗？ | 要跳過本關嗎？
        Skip/SkipText | You can come back any time.\nIts pips will wait. | Tu pourras toujours revenir.\nSes pépins attendront. | Сюда всегда можно вернуться.\nСемечки подождут. | いつでも、もどってこられるよ。\nタネも待ってるからね。 | 언제든 돌아올 수 있어요.\n씨앗은 그대로 있을 거예요. | 随时都能回来。\n果籽会等着你。 | 隨時都能回來。\n果籽會等著你。
        Skip/ContinueTitle | Try again? | On réessaie ? | Ещё попытка? | もう一度やる？ | 다시 해 볼까요? | 再试一次？ | 再試一次？
        Skip/ContinueText | You carry on from here. | Tu reprends là où tu es. | Ты продолжишь с этого места. | ここからつづけるよ。 | 여기서부터 계속해요. | 从这里继续。 | 從這裡繼續。
        Skip/HelpTitle | Want some help? | Un coup de main ? | Нужна помощь? | 助けてもらう？ | 도움을 받을까요? | 需要帮忙吗？ | 需要幫忙嗎？
        Skip/HelpText | You'll hit harder\nfor the rest of this fight. | Tes coups seront plus forts\njusqu'à la fin du combat. | До конца боя\nтвои удары будут сильнее. | このたたかいの間だけ、\n強くなるよ。 | 이번 싸움 동안\n공격이 더 강해져요. | 本场战斗中，\n你的攻击会更强。 | 本場戰鬥中，\n你的攻擊會更強。

        Skip/RaskoAgain | Again! I nearly had it. | Encore ! J'y étais presque. | Ещё раз! Почти вышло. | もう一回！\nあと少しだった。 | 한 번 더!\n거의 다 됐는데. | 再来！就差一点。 | 再來！就差一點。
        Skip/RaskoWarm | Again! That was the warm-up. | Encore ! Je m'échauffais. | Ещё раз! Это была разминка. | もう一回！　今のは、じゅんび運動。 | 한 번 더!\n방금은 몸풀기야. | 再来！刚才是热身。 | 再來！剛才是熱身。
        Skip/RaskoBoss | Again! He's getting tired. | Encore ! Il se fatigue. | Ещё раз! Враг уже устаёт. | もう一回！　あいつも、つかれてる。 | 한 번 더! 녀석도 지쳤어. | 再来！他快撑不住了。 | 再來！他快撐不住了。
        Skip/YestinPetal | Let a petal decide. | Qu'un pétale décide. | Пусть решит лепесток. | 花びらに決めてもらおう。 | 꽃잎에게 맡겨요. | 让花瓣来决定吧。 | 讓花瓣來決定吧。
        Skip/YestinWind | Stay or go? Ask the wind. | Rester, partir ? Au gré du vent. | Остаться или уйти? Спросим ветер. | 行く？　のこる？　風に聞こう。 | 남을까, 갈까? 바람에게 물어요. | 是走是留？问问风吧。 | 是走是留？問問風吧。
        Skip/YestinHelp | I could soften him up a little. | Je peux l'attendrir un peu. | Могу слегка намять врагу бока. | 少し弱らせてあげようか。 | 내가 힘을 좀 빼 놓을게요. | 我可以让他变弱一点。 | 我可以讓他變弱一點。
        Skip/BorrakShortCut | Skip it. I know a short cut. | On passe. Je connais un raccourci. | Пропустим. Я знаю короткий путь. | とばそう。近道があるよ。 | 건너뛰자. 지름길을 알아. | 跳过吧，我知道近路。 | 跳過吧，我知道近路。
        Skip/BorrakSoup | Skip it. The soup is waiting. | On passe. La soupe attend. | Пропустим. Суп ждёт. | とばそう。スープが待ってる。 | 건너뛰자. 수프가 기다려. | 跳过吧，汤还等着呢。 | 跳過吧，湯還等著呢。
        Skip/BorrakStays | No way round this one. Again. | Pas de détour ici. Encore. | Тут не обойти. Ещё раз. | 近道はないよ。\nもう一回。 | 지름길이 없어.\n한 번 더. | 这回绕不开，再来。 | 這回繞不開，再來。
        Skip/PellwinSkips | The wise walk around. Skip it. | Le sage contourne. Passons. | Умный обойдёт. Пропустим. | 急がば回れじゃ。\nとばそう。 | 급할수록 돌아가랬지. 건너뛰세. | 智者绕道，跳过吧。 | 智者繞道，跳過吧。
        Skip/PellwinStays | In my day we tried again. | De mon temps, on réessayait. | В моё время пробовали снова. | むかしは、何度も\nやり直したわい。 | 우리 땐 다시 도전했지. | 我们那时候都会再试。 | 我們那時候都會再試。
        """;
}
