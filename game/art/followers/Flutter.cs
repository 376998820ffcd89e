/// Flies loops around the place where it was put, never twice the same.
public class Flutter : Behaviour
{
    public Vector3 reach = new(6, 3, 0);    // units to each side
    public float seconds = 9;               // time for one large loop; smaller loops are added to it

    Vector3 home;

    public override void OnStart() => home = Transform.LocalPosition;

    public override void OnFrame()
    {
        float time = Clock.Now / seconds * MathF.Tau + home.X;
        var wide = new Vector3(MathF.Sin(time), MathF.Sin(time * 1.618f + 1), MathF.Cos(time * 0.7f));
        var small = new Vector3(MathF.Sin(time * 4.3f), MathF.Cos(time * 5.1f), 0);
        Transform.LocalPosition = home + reach * (wide + small * 0.15f);
    }
}
