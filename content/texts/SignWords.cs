namespace Brondelix.Content;

/// What is written on things in the levels.
public sealed class SignWords : Glossary
{
    protected override string Lines => """
        Signs/Fragile | FRAGILE | FRAGILE | ХРУПКОЕ | われもの | 파손주의 | 易碎 | 易碎
        Signs/Urgent | URGENT | URGENT | СРОЧНО | 至急 | 긴급 | 加急 | 急件
        Signs/Returns | RETURNS | RETOURS | ВОЗВРАТ | 返送 | 반송 | 退件 | 退件
        Signs/Lost | LOST | PERDU | БЮРО | 落とし物 | 분실물 | 失物 | 失物
        Signs/Found | FOUND | TROUVÉ | НАХОДОК | 保管所 | 보관소 | 招领 | 招領
        Signs/Borrowed | borrowed | emprunté | взято на время | かりもの | 빌린 것 | 借来的 | 借來的
        Signs/TheEnd | The End | Fin | Конец | おわり | 끝 | 剧终 | 劇終
        """;
}
