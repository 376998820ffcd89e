/// Tumbles a small stack of boxes where nobody sees it, so that the compiler optimises the physics for things that move.
/// The compiler optimises only once. If nothing had moved until then, moving things would be slow for the rest of the game.
public class SolverWarmup : Behaviour
{
    const int Columns = 4, Rows = 4;
    const float Size = 2, GravityScale = 6;         // units; times the usual gravity
    const float RoundTime = 1.5f;                   // seconds until the boxes are thrown again; they are still moving then

    readonly List<RigidBody> boxes = new();

    public override void OnStart()
    {
        AddPart("Floor", new(-20, -1)).Add<BoxCollider>().size = new(40, 2);
        AddPart("Land", default).Add<PolygonCollider>().points = [new(0, 0), new(3, 0.3f), new(6, 0), new(40, 0), new(40, -9), new(0, -9)];
        for (int i = 0; i < Columns * Rows; i++)
        {
            var box = AddPart("Box", StartPlaceOf(i));
            box.Add<BoxCollider>().size = new(Size);
            boxes.Add(box.Add<RigidBody>());
            boxes[i].GravityScale = GravityScale;
        }
        Run(Tumble());
    }

    SceneObject AddPart(string name, Vector2 at)
    {
        var part = new SceneObject(name, Transform);
        part.Transform.Position = at.WithZ(0);
        return part;
    }

    // Each row is shifted a little, so that the stack leans and slides.
    static Vector2 StartPlaceOf(int i) => new Vector2(i % Columns - Columns / 2 + i / Columns * 0.3f, i / Columns + 1) * (Size * 1.2f);

    IEnumerator<Wait> Tumble()
    {
        while (true)
        {
            for (int i = 0; i < boxes.Count; i++) (boxes[i].Position, boxes[i].Angle, boxes[i].Velocity) = (StartPlaceOf(i), i * 2, Vector2.Zero);
            yield return Wait.Seconds(RoundTime);
        }
    }
}
