namespace Brondelix.Content.Puppets;

/// A form that a hero turns into for a while: a body of its own in his two colours, with his lantern, his health and his player.
/// To add one, write a class that names its hero.
public abstract class HeroForm(string kind) : Puppet("forms/" + kind)
{
    /// Marks poses in which some parts are hidden, such as the arms of the rolled-up pumpkin.
    protected const string Closed = "closed";

    public string Name => GetType().Name;

    /// Whether the form keeps this piece of the hero's clothes. Only the hat is kept.
    public static bool KeepsClothes(string drawing) => Path.GetFileNameWithoutExtension(drawing) == "hat";

    /// Name of the hero who turns into this form.
    public abstract string Hero { get; }

    /// The change that leads into this form. A hero's forms are sorted by it.
    public abstract Transformation_Type Transformation { get; }

    /// How the form moves, and its width in units.
    public abstract MovementValues Movement { get; }
    public abstract float Width { get; }

    /// Adds the states. "TransformIn", "TransformOut" and "Death" are added by themselves, if there are motions with these names.
    public abstract void AddStates(FormAnimator show);

    /// The effects that cover the change into the form and the change back.
    public virtual (string Coming, string Going) CoverEffects => ("", "");

    /// Gives the body its state machine, its blows and its values.
    public abstract void SetUpBody(SceneObject body, SceneObject looks);

    /// Draws the trunk as one stiff piece that turns about its middle. Also adds the bones that the game looks for by name.
    protected void AddStiffBody(string drawing, float height, Vector2 middle, float order)
    {
        AddBody(drawing, height, middle - new Vector2(0, 10), order);
        var trunk = Part(drawing);
        (trunk.BendJoints, trunk.Columns, trunk.Rows) = ([], 1, 1);
        foreach (string name in new[] { Smearing.BlowBone, "GrabAttacher", "Bone_Projectile" })
        {
            var mark = Add(name, Belly, middle, middle);
            AddRule(_ => mark.Follow());
        }
    }

    /// Adds the area in which the form hits, with its size and its middle in units. The push is the force that throws foes.
    protected static FightCollider AddAttackBox(SceneObject body, float width, float height, Vector2 middle, Vector2 push)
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

    /// The form's effects, and how many of each are kept ready. Its clips and those of its hero call them by name.
    public virtual (SceneObject Effect, int Ready)[] Effects => [];

    /// Draws the lantern. Its oil shows how much time the form has left, and it hangs from its hook whatever the body does.
    protected void AddLantern(Joint on, Vector2 at, float order, float length)
    {
        var lantern = AddPart("lantern", on, at, 0, order);
        var pivot = CutoutOf("lantern").Pivot;
        var swinging = Dangle(lantern, pivot, pivot + new Vector2(0, length));
        var glow = AddPart("glow", on, at + new Vector2(0, 0.8f * length), 0, -5);
        Attach(glow, swinging);
        lantern.IsDetachable = glow.IsDetachable = true;
    }

    /// Makes room for the hero's hat. At size 1, it is as large as on the hero himself.
    protected Joint AddHat(Joint on, Vector2 at, float size, float order)
    {
        var hat = Add("hat", on, at, CutoutOf("hat").Pivot);
        AddRule(_ =>
        {
            hat.Follow();
            hat.Scale *= size;
        });
        AddPart("hat", hat, hat.Origin, 0, order);
        return hat;
    }

    /// Marks poses in which the lantern burns its last drop.
    protected const string AlmostBurntOut = "last drop";
}
