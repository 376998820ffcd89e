namespace Brondelix.Content;

/// What the screens after a level say.
public sealed class ResultWords : Glossary
{
    protected override string Lines => """
        Results/Player | Player | Joueur | Игрок | プレイヤー | 플레이어 | 玩家 | 玩家
        Results/Target | Target | Objectif | Цель | 目標 | 목표 | 目标 | 目標
        Results/Best | Best | Record | Рекорд | ベスト | 최고 | 最佳 | 最佳
        Results/Score | Score | Score | Счёт | スコア | 점수 | 得分 | 得分
        """;
}
