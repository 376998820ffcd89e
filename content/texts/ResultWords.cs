namespace Brondelix.Content;

/// The texts of the screens after a level.
public sealed class ResultWords : Glossary
{
    protected override string Lines => """
        Results/Player | Player | Joueur | Игрок | プレイヤー | 플레이어 | 玩家 | 玩家
        Results/Target | Target | Objectif | Цель | 目標 | 목표 | 目标 | 目標
        Results/Best | Best | Record | Рекорд | ベスト | 최고 | 最佳 | 最佳
        Results/NoRank | For a rank and time, play from the start. | Pour un rang et un temps, pars du début. | Ранг и время — только если пройти с начала. | ランクとタイムは、はじめから遊ぶと出るよ。 | 랭크와 시간은 처음부터 시작할 때만 기록돼요. | 从起点玩起，才有评级和时间。 | 從起點玩起，才有評級和時間。
        Results/NextRank | Next rank: {0} | Rang suivant : {0} | Следующий ранг: {0} | 次のランク：{0} | 다음 랭크: {0} | 下一评级：{0} | 下一評級：{0}
        Results/Diamond | diamond (S on Hard) | diamant (S en Difficile) | алмаз (S на «Трудно») | ダイヤ（「むずかしい」でS） | 다이아몬드 ('어려움'에서 S) | 钻石（困难模式得 S） | 鑽石（困難模式得 S）
        Results/Letters | Your own rank counts pips, foes, time and lives | Ton rang dépend de tes pépins, ennemis, temps et vies | Личный ранг — за семечки, врагов, время и жизни | 自分のランクは、タネとたおした数、タイム、ミスで決まるよ | 내 랭크는 씨앗, 적, 시간, 쓰러진 횟수로 정해져요 | 每个人的评级看果籽、敌人、时间和倒下次数 | 每個人的評級看果籽、敵人、時間和倒下次數
        Results/Pips | Pips | Pépins | Семечки | タネ | 씨앗 | 果籽 | 果籽
        Results/Time | Time | Temps | Время | タイム | 시간 | 时间 | 時間
        Results/Keys | Keys | Clés | Ключи | カギ | 열쇠 | 钥匙 | 鑰匙
        Results/Foes | Foes | Ennemis | Враги | たおした数 | 물리친 적 | 击败敌人 | 擊敗敵人
        Results/Falls | Lives lost | Vies perdues | Поражения | ミス | 쓰러진 횟수 | 倒下次数 | 倒下次數
        Results/Playbills | Playbills | Affiches | Афиши | ポスター | 포스터 | 海报 | 海報
        Results/Purse | Purse | Bourse | Кошелёк | さいふ | 지갑 | 钱袋 | 錢袋
        Results/Savings | Purse, for clothes | Pour tes tenues | Кошелёк: на наряды | 服を買うタネ | 옷 살 씨앗 | 钱袋（买服装用） | 錢袋（買服裝用）
        Results/Score | Score | Score | Счёт | スコア | 점수 | 得分 | 得分

        Board/Empty | Nobody has been through here yet. Be the first! | Personne n'est encore passé par ici. À toi ! | Здесь ещё никто не прошёл. Будь первым! | まだタイムがないよ。\nいちばん乗りをめざそう！ | 아직 아무도 지나가지 않았어요. 첫 기록을 남겨 보세요! | 还没有人走完这里。来当第一个吧！ | 還沒有人走完這裡。來當第一個吧！
        Board/Times | Times | Temps | Время | タイム | 기록 | 时间榜 | 時間榜
        """;
}
