namespace Brondelix.Content;

/// The names of levels and bosses.
public sealed class LevelWords : Glossary
{
    protected override string Lines => string.Join("\n", Levels.All.Select(level => $"{level.Card.Term} | {level.Card.TranslatedNames}").Distinct()) + """

        World And Level Names/Supper Table | Supper Table | La Table du souper | За ужином | 夕食のテーブル | 저녁 식탁 | 晚餐桌 | 晚餐桌

        Bosses/CentipedeText | 100 feet, 99 boots | 100 pieds, 99 bottes | 100 ног, 99 сапог | 足は100本、ブーツは99こ | 발은 100개, 장화는 99개 | 100只脚，99只靴子 | 100隻腳，99隻靴子
        Bosses/BarefootText | 100 feet, no boots | 100 pieds, pas une botte | 100 ног, и все без сапог | 足は100本、ブーツはゼロ | 발은 100개, 장화는 0개 | 100只脚，一只靴子都没有 | 100隻腳，一隻靴子都沒有
        Bosses/PotmanText | Who left the door open? | Qui a laissé la porte ouverte ? | Кто оставил дверь открытой? | ドアを開けっぱなしにしたの、だれ？ | 누가 문을 열어 뒀지? | 谁没关门？ | 誰沒關門？
        Bosses/LongFingersText | Finders keepers! | Trouvé, c'est à moi ! | Что упало, то пропало! | 拾ったものはオレのもの！ | 줍는 사람이 임자! | 谁捡到就归谁！ | 誰撿到就歸誰！
        """;
}
