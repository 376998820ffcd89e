namespace Brondelix.Content;

/// What stands on signs and stamps.
public sealed class SignWords : Glossary
{
    protected override string Lines => """
        Signs/Post | POST | POSTE | ПОЧТА | 郵便 | 우체국 | 邮局 | 郵局
        Signs/Returns | RETURNS | RETOURS | ВОЗВРАТ | 返送 | 반송 | 退件 | 退件
        Signs/Urgent | URGENT | URGENT | СРОЧНО | 至急 | 긴급 | 加急 | 急件
        Signs/Fragile | FRAGILE | FRAGILE | ХРУПКО | ワレモノ | 취급 주의 | 易碎 | 易碎
        Signs/TheEnd | The End | Fin | Конец | おわり | 끝 | 剧终 | 劇終
        """;
}
