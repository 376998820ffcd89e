namespace Brondelix.Content.Puppets;

// What it is in play. How long each attack is seen coming lies in its clip.
public abstract partial class Creature
{
    // seconds; a rest begins anew whenever he is out of reach, so a longer one never ends against a hero who fights
    protected const float Eager = 0.15f;

    /// Levels and waves call it by this name.
    public string Name => GetType().Name;

    /// A new template, ready to be spawned.
    public abstract SceneObject Make();

    /// Bones on which something of the game hangs, besides its head.
    public virtual string[] Carries => [];

    /// For one that heroes can ride: the colours that each of them gives it, as pairs of an old and a new one.
    public virtual string[] Coats => null;

    /// What gets up under a hero then.
    public virtual SceneObject MakeMount() => null;

    // After turning round a foe attacks without waiting, but never sooner than so many seconds after it last began.
    // It begins so many units `further` off than others of its size.
    protected static EnemyAttack Blow(string name, float damage, float push, float every = 2.2f, float further = 0) =>
        new() { Name = name, duration = 1, rangeBonus = further, attackCoolDown = every, damageValue = damage, ForceApplied = new(push, 0), movementRatioX = 1, movementRatioY = 1 };

    // Half of the chance is for power. Hearts fall only for Pellwin, once he has learned it, and then so often that one notices.
    protected static void Drops(EnemyGroundDead dead, float chance = 0.15f)
    {
        (dead.lumeType, dead.dropRatio) = (EnemyGroundDead.LumeSpawnType.LifeAndMana, MathF.Min(1, chance * 2.7f));
        if (chance > 0) dead.powerUpLumeRatio = chance / 2 / dead.dropRatio;
    }
}
