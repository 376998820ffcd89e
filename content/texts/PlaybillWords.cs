namespace Brondelix.Content;

/// The Lamp Moth's printed playbills, and the texts of the wall on which they hang.
public sealed class PlaybillWords : Glossary
{
    protected override string Lines => """
        Playbills/Locked | Finish this level, or use a key. | Termine ce niveau ou utilise une clé. | Пройди уровень или открой ключом. | このステージをクリアするか、カギで開けよう。 | 이 스테이지를 끝내거나 열쇠로 여세요. | 完成本关，或用钥匙打开。 | 完成本關，或用鑰匙打開。
        Playbills/Hidden | A picture. Three keys open it. | Un tableau. Trois clés l'ouvrent. | Картина. Нужны три ключа. | 絵がかくれているよ。カギ3つで開く。 | 그림이에요. 열쇠 세 개로 열려요. | 一幅画，用三把钥匙打开。 | 一幅畫，用三把鑰匙打開。
        Playbills/OpenAll | Open all | Tout ouvrir | Открыть все | ぜんぶ開ける | 모두 열기 | 全部打开 | 全部打開
        Playbills/Ask | Open it? | Ouvrir ? | Открыть? | 開ける？ | 열까요? | 要打开吗？ | 要打開嗎？
        Playbills/Price | Keys: {KEY_COUNT} | Clés : {KEY_COUNT} | Ключи: {KEY_COUNT} | カギ：{KEY_COUNT} | 열쇠: {KEY_COUNT} | 钥匙：{KEY_COUNT} | 鑰匙：{KEY_COUNT}
        Playbills/Note | The playbills you find hang here.\nFour matching ones earn a reward. | Tes affiches sont accrochées ici.\nQuatre assorties : une récompense ! | Здесь висят найденные афиши.\nЧетыре одного цвета — награда! | 見つけたポスターは、ここにはるよ。\n同じ色が4まいで、ごほうび！ | 찾은 포스터는 여기 걸려요.\n테두리가 같은 네 장마다 보상이 있어요. | 找到的海报都挂在这里。\n集齐四张花边相同的，就有奖励。 | 找到的海報都掛在這裡。\n集齊四張花邊相同的，就有獎勵。
        Playbills/Supper | Before the Light Went Out | Avant l'obscurité | Пока не погас свет | あかりが消える前 | 불이 꺼지기 전 | 熄灯之前 | 熄燈之前
        Playbills/Theatre | The First Full House | Enfin salle comble | Первый аншлаг | はじめての大入り | 첫 만석 | 第一次满座 | 第一次滿座
        Playbills/Doorkeepers | Off Duty | Après le service | После работы | 門番の休日 | 퇴근 후 | 下班之后 | 下班之後

        Playbills/first-night/1 | First night! | Première ! | Премьера! | いよいよ、今夜！ | 첫 공연! | 首演之夜！ | 首演之夜！
        Playbills/first-night/2 | Everybody welcome! | Entrée libre ! | Ждём всех! | みんな、来てね！ | 모두 환영! | 欢迎光临！ | 歡迎光臨！
        Playbills/bring-a-friend/1 | Bring a friend! | Venez à deux ! | Приводите друга! | お友だちもどうぞ！ | 친구도 데려와요! | 带朋友来！ | 帶朋友來！
        Playbills/orchestra/1 | One moth. | Un papillon. | Один мотылёк. | ヒトリガひとりで | 나방 한 마리! | 一只飞蛾。 | 一隻飛蛾。
        Playbills/orchestra/2 | Whole orchestra! | Tout un orchestre ! | Целый оркестр! | オーケストラ！ | 소리는 오케스트라! | 整支乐队！ | 整支樂隊！
        Playbills/sleeves/1 | Nothing\nup my\nsleeves! | Rien\ndans les\nmanches ! | В рукавах\nничего\nнет! | タネも\nしかけも\nなし！ | 소매 속엔\n아무것도\n없어요! | 袖子里\n什么\n都没有！ | 袖子裡\n什麼\n都沒有！
        Playbills/volunteer/1 | Knife-thrower! | Lanceur de couteaux ! | Метатель ножей! | ナイフ投げ！ | 칼 던지기! | 飞刀表演！ | 飛刀表演！
        Playbills/volunteer/2 | Volunteer wanted. | Cherche volontaire. | Нужен доброволец. | 相手役、ぼしゅう中。 | 지원자 구함. | 招募志愿者。 | 徵求自願者。
        Playbills/soup/1 | Soup after\nthe show! | Soupe après\nle spectacle ! | После шоу —\nсуп! | ショーのあとは\nスープ！ | 공연 뒤엔\n수프! | 演出后\n有汤！ | 演出後\n有湯！
        Playbills/doorkeeper/1 | Doorkeeper wanted. | Cherche portier. | Нужен швейцар. | 門番ぼしゅう。 | 문지기 구함. | 招聘门卫。 | 誠徵門房。
        Playbills/doorkeeper/2 | Boot provided. | Botte fournie. | Сапог выдаём. | ブーツつき。 | 장화 한 짝 지급. | 提供一只靴子。 | 提供一隻靴子。
        Playbills/standing-room/1 | Standing\nroom only! | Places\ndebout ! | Только\nстоячие места! | 立ち見\nのみ！ | 입석만\n남았음! | 只剩\n站票！ | 只剩\n站票！
        Playbills/popular-demand/1 | Back by\npopular demand! | De retour\nà la demande générale ! | По просьбам\nзрителей! | アンコールに\nおこたえして！ | 성원에 힘입어\n재공연! | 应观众要求\n再度上演！ | 應觀眾要求\n再度上演！
        Playbills/the-only-one/1 | The one! The only! | Le seul ! L'unique ! | Один! Единственный! | 世界でただひとり！ | 단 하나! 유일무이! | 独一！无二！ | 獨一！無二！
        Playbills/five-stars/1 | Five stars! | Cinq étoiles ! | Пять звёзд! | 五つ星！ | 별 다섯 개! | 五颗星！ | 五顆星！
        Playbills/five-stars/2 | (He counted.) | (Il a compté.) | (Сам считал.) | （本人調べ） | (본인이 셌음) | （他自己数的） | （他自己數的）
        Playbills/too-great/1 | Too great\nfor posters! | Trop grand\npour l'affiche ! | Слишком велик\nдля афиши! | ポスターに\n入りきらない！ | 포스터에\n다 안 들어감! | 伟大到\n海报装不下！ | 偉大到\n海報裝不下！
        Playbills/flying/1 | He flies!\nWithout strings! | Il vole !\nSans ficelles ! | Он летает!\nБез ниток! | とぶ！\nひもなしで！ | 날아요!\n줄도 없이! | 他会飞！\n不吊钢丝！ | 他會飛！\n不吊鋼絲！
        Playbills/he-sings/1 | Tonight he sings! | Ce soir, il chante ! | Сегодня он поёт! | 今夜は歌う！ | 오늘 밤, 노래합니다! | 今晚他开唱！ | 今晚他開唱！
        Playbills/no-draughts/1 | Warm hall! | Salle chauffée ! | Тёплый зал! | 中はポカポカ！ | 따뜻한 객석! | 大厅暖洋洋！ | 大廳暖洋洋！
        Playbills/no-draughts/2 | No draughts, promise! | Promis : sans courant d'air ! | Обещаю: без сквозняков! | すきま風なし、やくそく！ | 찬바람 없음, 약속! | 保证没有穿堂风！ | 保證沒有穿堂風！
        Playbills/throw-roses/1 | Throw roses,\nplease! | Lancez des roses,\ns'il vous plaît ! | Бросайте розы,\nпожалуйста! | 投げるなら\nバラを！ | 장미를\n던져 주세요! | 请扔\n玫瑰花！ | 請扔\n玫瑰花！
        Playbills/not-invited/1 | You are\nnot invited! | Vous n'êtes\npas invités ! | Вас не\nприглашали! | きみは\nよんでない！ | 당신은\n초대 안 함! | 没有\n邀请你！ | 沒有\n邀請你！
        Playbills/sold-out/1 | Sold out! | Complet ! | Билетов нет! | 売り切れ！ | 매진! | 票卖光了！ | 票賣光了！
        Playbills/sold-out/2 | Nearly. | Presque. | Почти. | ほぼ。 | 거의. | 差一点。 | 差一點。
        Playbills/upside-down/1 | The printer\nwill pay! | L'imprimeur\nva payer ! | Печатник\nответит! | いんさつ屋め、\nおぼえてろ！ | 인쇄소,\n두고 보자! | 印刷厂赔钱！ | 印刷廠賠錢！
        Playbills/boo/1 | Boo to you, too! | Bouh vous-mêmes ! | Сами вы «фу»! | そっちこそブー！ | 관객 여러분, 메롱! | 我也嘘你们！ | 我也噓你們！
        Playbills/night-light/1 | Who stole his\nnight light? | Qui a volé\nsa veilleuse ? | Кто украл\nего ночник? | まくらもとのあかり\nぬすんだのはだれ？ | 누가 수면등을\n훔쳤을까? | 谁偷了\n他的夜灯？ | 誰偷了\n他的夜燈？
        Playbills/sulking/1 | Do not\ndisturb:\nsulking. | Ne pas\ndéranger :\nje boude. | Не\nбеспокоить:\nобижен. | ただいま\nいじけ中 | 방해 금지:\n삐쳤음. | 生闷气中，\n请勿打扰。 | 生悶氣中，\n請勿打擾。
        Playbills/only-lamps/1 | You only\nlove lamps! | Vous n'aimez\nque les lampes ! | Вам бы\nтолько лампы! | みんな\nランプばっかり！ | 등불만\n좋아하고! | 你们只爱\n路灯！ | 你們只愛\n路燈！
        Playbills/large-sack/1 | Wanted: | Cherche : | Куплю: | さがしています： | 구함: | 求购： | 徵求：
        Playbills/large-sack/2 | one very large sack | un très grand sac | очень большой мешок | とても大きなふくろ | 아주 큰 자루 하나 | 特大麻袋一只 | 特大麻袋一個
        Playbills/last-chance/1 | Last chance to\nsee anything! | Dernière chance\nde voir clair ! | Последний шанс\nхоть что-то увидеть! | 見えるのは\n今のうち！ | 뭐라도 볼\n마지막 기회! | 趁还看得见，\n快来看！ | 趁還看得見，\n快來看！
        Playbills/look-away/1 | Nobody look,\nplease. | Que personne\nne regarde. | Никому\nне смотреть. | だれも\n見ないでね。 | 아무도\n보지 마세요. | 谁都\n别看。 | 誰都\n別看。
        Playbills/one-night-only/1 | One night only. | Une seule nuit. | Только одну ночь. | 今夜かぎり。 | 오늘 밤만. | 仅此一夜。 | 僅此一夜。
        Playbills/one-night-only/2 | Forever. | Pour toujours. | Навсегда. | いつまでも。 | 영원히. | 直到永远。 | 直到永遠。
        Playbills/tonight/1 | Tonight,\nthe Lamp Moth! | Ce soir,\nle Papillon des lampes ! | Сегодня —\nЛамповый Мотылёк! | 今夜、\nヒトリガ登場！ | 오늘 밤,\n등불나방! | 今晚，\n灯蛾登场！ | 今晚，\n燈蛾登場！
        Playbills/thank-you/1 | You came. | Vous êtes venus. | Вы пришли. | 来てくれた。 | 와 주었군요. | 你们来了。 | 你們來了。
        Playbills/thank-you/2 | Thank you! | Merci ! | Спасибо! | ありがとう！ | 고마워요! | 谢谢！ | 謝謝！
        """;
}
