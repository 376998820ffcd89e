namespace Brondelix.Content;

/// The Old Digger's name in all languages.
public sealed class DiggerWords : Glossary
{
    protected override string Lines => """
        Bosses/Digger | Old Digger | Vieux Fouisseur | Старый Копатель | ほりじいさん | 두더지 영감 | 掘土老爹 | 掘土老爹
        Bosses/DiggerText | Who woke him? | Qui l'a réveillé ? | Кто его разбудил? | だれが起こした？ | 누가 깨웠지? | 谁吵醒了他？ | 誰吵醒了他？
        """;
}
