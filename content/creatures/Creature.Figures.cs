namespace Brondelix.Content.Puppets;

// How creatures behave in play. How long they warn before an attack lies in its clip.
public abstract partial class Creature
{
    // seconds of rest after an attack. A rest begins again whenever the hero is out of reach: a longer one would never end against a hero who fights.
    protected const float ShortRest = 0.15f;

    /// Levels and waves call it by this name.
    public string Name => GetType().Name;

    /// A new template, ready to be spawned.
    public abstract SceneObject Make();

    /// Bones, besides the head, to which the game attaches something.
    public virtual string[] AttachmentBones => [];

    /// If heroes can ride it: the colours that each of them gives it, as pairs of an old and a new one.
    public virtual string[] Coats => null;

    /// The mount that gets up under a hero, or null.
    public virtual SceneObject MakeMount() => null;

    // After turning round, a foe attacks without waiting, but at least `every` seconds after its last attack began.
    // `further` is how many units farther off it begins than others of its size.
    protected static EnemyAttack Blow(string name, float damage, float push, float every = 2.2f, float further = 0) =>
        new() { Name = name, duration = 1, rangeBonus = further, attackCoolDown = every, damageValue = damage, ForceApplied = new(push, 0), movementRatioX = 1, movementRatioY = 1 };

    // Half of the chance is for power. Hearts drop only for Pellwin, once he has learned that skill, and then often enough to be noticed.
    protected static void Drops(EnemyGroundDead dead, float chance = 0.15f)
    {
        (dead.lumeType, dead.dropRatio) = (EnemyGroundDead.LumeSpawnType.LifeAndMana, MathF.Min(1, chance * 2.7f));
        if (chance > 0) dead.powerUpLumeRatio = chance / 2 / dead.dropRatio;
    }
}
