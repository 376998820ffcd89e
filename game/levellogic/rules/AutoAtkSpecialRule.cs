using static SpecialRules;

/// The first hero attacks automatically when facing an enemy nearby.
public class AutoAtkSpecialRule : SpecialRule
{
    public const float MAX_DIST_AUTO_ATK = 20;              // units
    const float MaxHeightDifference = 10;                   // units of height between hero and enemy
    const float MaxStickTilt = 0.5f;

    public override void OnUpdate()
    {
        if (!EnemiesManager.singleton.Is(out var manager) || manager.GetAllEnemiesCount() == 0) return;
        if (!PlayerNetSpawner.SpawnedPlayers.Find(static each => each != null).Is(out var hero) || !CanAttack(hero)) return;
        var enemies = manager.GetAllEnemies(false);
        for (int i = 0; i < enemies.Count; i++)
            if (enemies[i] != null && IsInReach(hero, enemies[i].Transform.Position)) hero.FightP.PerformAttack(false, false, false);
    }

    static bool CanAttack(Custom2DController hero) =>
        hero.FightP != null && hero.stateMachine.IsStateActive(StateNames.NormalMovement) && float.Abs(hero.inputHandler.data.horizontal) < MaxStickTilt;

    static bool IsInReach(Custom2DController hero, Vector3 enemy)
    {
        var way = (enemy - hero.GetPosition()).Flat();
        return Sign(way.X) == hero.GetSpriteDirection() && way.LengthSquared() < MAX_DIST_AUTO_ATK * MAX_DIST_AUTO_ATK && float.Abs(way.Y) < MaxHeightDifference;
    }
}
