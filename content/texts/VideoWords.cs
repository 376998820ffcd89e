namespace Brondelix.Content;

/// The texts that go with films.
public sealed class VideoWords : Glossary
{
    protected override string Lines => """
        Videos/Opening | How it began | Comment tout a commencé | Как всё началось | 始まりの夜 | 이야기의 시작 | 故事的开始 | 故事的開始
        Videos/Hold | Hold to skip | Maintiens pour passer | Держи, чтобы пропустить | 長くおすとスキップ | 길게 눌러 건너뛰기 | 按住跳过 | 按住跳過
        Videos/Skip | Skip the film? | Passer le film ? | Пропустить фильм? | ムービーをスキップ？ | 영상을 건너뛸까요? | 要跳过影片吗？ | 要跳過影片嗎？
        """;
}
