namespace Brondelix.Content.Puppets;

/// What a hero turns into while his power lasts: a body of its own in his two colours, with his lantern, his life and his player.
/// A class is all it takes: the hero of that name has it.
public abstract class HeroForm(string kind) : Puppet("forms/" + kind)
{
    /// For a rolled up or folded body, of which one sees less.
    protected const string Closed = "closed";

    public string Name => GetType().Name;

    /// Of what a hero wears, his hat comes along.
    public static bool Keeps(string drawing) => Path.GetFileNameWithoutExtension(drawing) == "hat";

    /// Whose form it is.
    public abstract string Hero { get; }

    /// The way into it. A hero's forms stand in this order.
    public abstract Transformation_Type Change { get; }

    /// With a width of its own, in units of the game.
    public abstract Feel Feel { get; }
    public abstract float Width { get; }

    /// What its states show. "TransformIn", "TransformOut" and "Death" are there already, if it has motions of these names.
    public abstract void Animate(FormAnimator show);

    /// The effects behind which it comes and goes.
    public virtual (string Coming, string Going) CoveredBy => ("", "");

    /// Gives the body its machine, its blows and its figures.
    public abstract void Shape(SceneObject body, SceneObject looks);

    /// The trunk, in one stiff piece about the middle of its drawing, and where the game looks for a weapon and a hand.
    protected void Trunk(string drawing, float height, Vector2 middle, float order)
    {
        Body(drawing, height, middle - new Vector2(0, 10), order);
        var trunk = Part(drawing);
        (trunk.Bends, trunk.Columns, trunk.Rows) = ([], 1, 1);
        foreach (string name in new[] { Smearing.BlowBone, "GrabAttacher", "Bone_Projectile" })
        {
            var mark = Add(name, Belly, middle, middle);
            Rule(_ => mark.Follow());
        }
    }

    /// The edge with which it hits: so large, with its middle there, in units. It throws as hard as that.
    protected static FightCollider Edge(SceneObject body, float width, float height, Vector2 middle, Vector2 push)
    {
        var edge = new SceneObject("Edge", body.Transform).At(middle.X, middle.Y).OnLayer(Layers.PlayerFightCollider)
            .With<BoxCollider>(c => (c.size, c.IsTrigger, c.Enabled) = (new(width, height), true, false))
            .With<FightCollider>(f =>
            {
                (f.attachedGameObject, f.powerUpDamage, f.generatePowerup) = (body, true, false);
                (f.onlyHitOneTimePerTarget, f.overrideForceValue) = (false, push);
            });
        body.Get<PlayerFight>().attackColliders.attackCol = edge.Get<Collider>();
        return edge.Get<FightCollider>();
    }

    /// What it sets flying, with the number of each that is kept ready. Their names are known to its clips, and to those of its hero.
    public virtual (SceneObject Effect, int Ready)[] Effects => [];

    /// The oil in it is the time that is left, so it burns by itself. It hangs from its hook whatever the body does.
    protected void Lantern(Joint on, Vector2 at, float order, float length)
    {
        var lantern = Draw("lantern", on, at, 0, order);
        var pivot = Read("lantern").Pivot;
        var swinging = Dangle(lantern, pivot, pivot + new Vector2(0, length));
        var glow = Draw("glow", on, at + new Vector2(0, 0.8f * length), 0, -5);
        Stick(glow, swinging);
        lantern.IsLoose = glow.IsLoose = true;
    }

    /// Room for what he wears on his head: its middle lies there, so many times as large as on himself.
    protected Joint Hat(Joint on, Vector2 at, float size, float order)
    {
        var hat = Add("hat", on, at, Read("hat").Pivot);
        Rule(_ =>
        {
            hat.Follow();
            hat.Scale *= size;
        });
        Draw("hat", hat, hat.Origin, 0, order);
        return hat;
    }

    /// The sign of a pose in which the last drop burns.
    protected const string Last = "last drop";
}
