/// A small world with lengths as in the game: a hero is about 7 units tall, a tile 4.
public abstract class PhysicsTest : GameTest
{
    /// <summary>
    /// Leaves the new object without a collider or body, for the other helpers to build on.
    /// </summary>
    protected static SceneObject At(float x, float y, string name = "thing")
    {
        var made = new SceneObject(name);
        made.Transform.Position = new(x, y, 0);
        return made;
    }

    /// <summary>
    /// The place is the centre: a block at y = -2 with height 4 has its top at 0. It gets no rigid
    /// body and serves as fixed ground.
    /// </summary>
    protected static BoxCollider Block(float x, float y, float width, float height)
    {
        var box = At(x, y, "block").Add<BoxCollider>();
        box.size = new(width, height);
        return box;
    }

    /// The floor's upper side is at 0.
    protected static BoxCollider Floor(float width = 400) => Block(0, -2, width, 4);

    /// <summary>
    /// The object stays at the origin, so the points are places in the world.
    /// </summary>
    protected static EdgeCollider Line(params Vector2[] points)
    {
        var edge = At(0, 0, "line").Add<EdgeCollider>();
        edge.points = points;
        return edge;
    }

    protected static RigidBody Body(float x, float y, BodyKind kind = BodyKind.Dynamic)
    {
        var body = At(x, y, "body").Add<RigidBody>();
        body.Kind = kind;
        return body;
    }

    /// <summary>
    /// The place is again the centre, so a crate of size 4 rests on the floor at y = 2.
    /// </summary>
    protected static RigidBody Crate(float x, float y, float size = 4)
    {
        var body = Body(x, y);
        body.Object.Add<BoxCollider>().size = new(size, size);
        return body;
    }

    /// 7 units tall and 3 wide, upright.
    protected static RigidBody Hero(float x, float y)
    {
        var body = Body(x, y);
        body.Frozen = Freeze.Rotation;
        body.Object.Add<CapsuleCollider>().size = new(3, 7);
        return body;
    }

    /// <summary>
    /// A block that reports what enters it but doesn't stop it.
    /// </summary>
    protected static BoxCollider Zone(float x, float y, float width, float height)
    {
        var zone = Block(x, y, width, height);
        zone.IsTrigger = true;
        return zone;
    }

    /// <summary>
    /// Each read makes a new material, so changing one doesn't affect colliders that got another.
    /// </summary>
    protected static PhysicsMaterial Ice => new() { friction = 0 };

    /// <summary>
    /// Asking again for the same object gives the same ear, with all that it has heard so far.
    /// </summary>
    protected static Ear Listen(Component to) => to.Object.GetOrAdd<Ear>();

    /// Records the contacts that its object is told of.
    public class Ear : Behaviour
    {
        /// <summary>
        /// One word for each call, in order. A landing, some rest and a jump give "hit touch touch
        /// leave", of which the news keeps "hit leave".
        /// </summary>
        public readonly List<string> heard = new();
        public Action<string, Contact> onHear;
        public Contact last;

        public override void OnTriggerEnter(Contact contact) => Hear("in", contact);
        public override void OnTriggerStay(Contact contact) => Hear("inside", contact);
        public override void OnTriggerExit(Contact contact) => Hear("out", contact);
        public override void OnCollisionEnter(Contact contact) => Hear("hit", contact);
        public override void OnCollisionStay(Contact contact) => Hear("touch", contact);
        public override void OnCollisionExit(Contact contact) => Hear("leave", contact);

        /// <summary>
        /// The records are updated before the handler is called, so a handler that looks at them
        /// finds the present contact included.
        /// </summary>
        void Hear(string what, Contact contact)
        {
            last = contact;
            heard.Add(what);
            onHear?.Invoke(what, contact);
        }

        /// <summary>
        /// Compares whole words, so "in" doesn't count "inside".
        /// </summary>
        public int Count(string what) => heard.Count(each => each == what);

        /// Leaves out contacts that only continue.
        public string News => string.Join(' ', heard.Where(each => each is not ("inside" or "touch")));
    }
}
