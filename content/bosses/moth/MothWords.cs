namespace Brondelix.Content;

/// The Lamp Moth's name in all languages.
public sealed class MothWords : Glossary
{
    protected override string Lines => """
        Bosses/Moth | The Lamp Moth | Le Papillon des lampes | Ламповый Мотылёк | 大スター・ヒトリガ | 등불나방 | 灯蛾先生 | 燈蛾先生
        Bosses/MothText | Tonight only! | Ce soir seulement ! | Только сегодня! | 今夜かぎり！ | 오늘 밤만! | 仅此一夜！ | 僅此一夜！
        """;
}
