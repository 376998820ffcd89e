namespace Brondelix.Content.Puppets;

/// A puppet that can do all that a hero does. How he runs, dodges and strikes is his own; the rest are the manners of all four.
public abstract partial class HeroPuppet(string folder) : Puppet(folder)
{
    const float LoadAbove = 96;                    // from the crown of his head to the middle of what he carries

    Part guise;

    /// The one in which both hands are free.
    protected abstract Pose Stance { get; }

    /// As he holds on to what he flies on, with nothing but its saddle below him.
    protected abstract Pose Riding { get; }

    public abstract Feel Feel { get; }

    /// What his power takes of the gauge. Half of it lets him do it twice.
    public virtual float PowerTakes => HeroPowers.Whole;

    /// Gives him what he spends his power on.
    public virtual void Empower(SceneObject hero, PlayerFight fight, PlayerState_PowerUp power) => HeroPowers.Hum(hero, power);

    /// What else he can wear. The first is how he comes.
    public virtual HeroSkin[] Skins => [];

    protected abstract Motion[] Moves { get; }
    protected abstract Motion[] Dodges { get; }
    protected abstract Motion[] Blows { get; }

    /// Into another form, as "TransformIn", and as he comes out of it, as "TransformOut".
    protected virtual Motion[] Changes => [];

    /// At his own places in levels.
    protected virtual Motion[] Places => [];

    public override IEnumerable<Motion> Motions =>
        Manners.Of(Stance, Height, [.. Moves, Ride(), .. Dodges, .. Blows, .. Changes, .. Places, Wound(), Crackle()]);

    /// Where he is from the corner of a ledge on his right as he begins to climb it, in units of the game.
    public Vector2 FromLedge => -Manners.Ledge(Height) * Unit;

    /// Where he is from a handle that he hangs on, facing right.
    public Vector2 FromHandle => -new Take(this, Motions.First(motion => motion.Name == "GrabHandle")).Pictures[0].Joints[FarArm.Tip.Index].Spot * Unit;

    /// Drawings that stand for all of him while a pose names one as its cloth.
    protected void Guises(params string[] drawings) => guise = Choice("guise", Add("guise", Hips, Hips.Origin), default, 0, drawings);

    public override string Shown(Part part, Pose pose)
    {
        bool disguised = guise != null && guise.Drawings.Contains(pose.Cloth);
        if (part == guise) return disguised ? pose.Cloth : null;
        return disguised ? null : base.Shown(part, pose);
    }

    protected override void Adjust(Pose pose)
    {
        var load = Find("GrabAttacher");
        var crown = Head.Spot + Geometry.Turned(new(0, Head.Origin.Y * Head.Scale.Y + LoadAbove), Head.Turn);
        load.Spot = Blend(load.Spot, pose.Load > 0 ? crown : Hips.Spot, MathF.Abs(pose.Load));
        load.Turn *= 1 - MathF.Abs(pose.Load);
        if (guise != null) (guise.Bone.Spot, guise.Bone.Turn, guise.Bone.Scale) = (Hips.Spot, 0, new(1 / (1 + pose.Stretch), 1 + pose.Stretch));
    }
}
