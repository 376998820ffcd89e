namespace Brondelix.Content.Puppets;

/// A puppet that can do all that a hero does. How he runs, dodges and strikes is his own; his other motions are the same for all four heroes.
public abstract partial class HeroPuppet(string folder) : Puppet(folder)
{
    const float CarryHeight = 96;                  // from the crown of his head to the middle of what he carries

    Part guise;

    /// The pose in which he stands with both hands free.
    protected abstract Pose Stance { get; }

    /// The pose in which he rides on a dandelion clock.
    protected abstract Pose FlyingPose { get; }

    public abstract MovementValues Movement { get; }

    /// How much of the gauge his power takes. If it takes half, he can use it twice.
    public virtual float PowerCost => HeroPowers.FullGauge;

    /// Gives him the power that he spends the gauge on.
    public virtual void Empower(SceneObject hero, PlayerFight fight, PlayerState_PowerUp power) => HeroPowers.AddHumming(hero, power);

    /// His skins. He wears the first one until players choose another.
    public virtual HeroSkin[] Skins => [];

    protected abstract Motion[] Moves { get; }
    protected abstract Motion[] Dodges { get; }
    protected abstract Motion[] Blows { get; }

    /// Motions for turning into another form, "TransformIn", and back, "TransformOut".
    protected virtual Motion[] Changes => [];

    /// Motions for the places in levels that only this hero can use.
    protected virtual Motion[] MotionsAtStatues => [];

    public override IEnumerable<Motion> Motions =>
        SharedMotions.Of(Stance, Height, [.. Moves, Ride(), .. Dodges, .. Blows, .. Changes, .. MotionsAtStatues, HoldWindUp(), Crackle()]);

    /// His position as he begins to climb a ledge on his right, measured from its corner, in units of the game.
    public Vector2 LedgeOffset => -SharedMotions.LedgeCorner(Height) * DrawingScale;

    /// His position as he hangs on a handle and faces right, measured from the handle.
    public Vector2 HandleOffset => -new SimulatedMotion(this, Motions.First(motion => motion.Name == "GrabHandle")).Frames[0].Joints[FarArm.Tip.Index].Spot * DrawingScale;

    /// Drawings that replace all of him while a pose names one of them as its Cloth.
    protected void AddGuises(params string[] drawings) => guise = AddChangingPart("guise", Add("guise", Hips, Hips.Origin), default, 0, drawings);

    public override string DrawingOf(Part part, Pose pose)
    {
        bool disguised = guise != null && guise.Drawings.Contains(pose.Cloth);
        if (part == guise) return disguised ? pose.Cloth : null;
        return disguised ? null : base.DrawingOf(part, pose);
    }

    protected override void PoseOwnParts(Pose pose)
    {
        var load = Find("GrabAttacher");
        var crown = Head.Spot + Geometry.Turned(new(0, Head.Origin.Y * Head.Scale.Y + CarryHeight), Head.Turn);
        load.Spot = Blend(load.Spot, pose.Load > 0 ? crown : Hips.Spot, MathF.Abs(pose.Load));
        load.Turn *= 1 - MathF.Abs(pose.Load);
        if (guise != null) (guise.Bone.Spot, guise.Bone.Turn, guise.Bone.Scale) = (Hips.Spot, 0, new(1 / (1 + pose.Stretch), 1 + pose.Stretch));
    }
}
