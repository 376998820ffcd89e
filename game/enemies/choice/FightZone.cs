/// A place beside a hero from which enemies attack him. It moves with him, even while an enemy is heading for it.
public class FightZone
{
    public Vector2 position;
    public float size;
    public int targetDirection;                     // 1: to the right of the hero; -1: to the left
    public bool enabled;
    public Transform associedPlayer;
    public Custom2DController associedPlayerController;
}

/// The places of enemies of one size: right and left of the first hero, then of the second...
public class FightZonePerCategory
{
    public EnemySizeType type;
    public FightZone[] fightZones;
}
