/// Hangs where it was shaken loose for a moment, with its shadow below; then it falls.
public class ShakenLoose : Behaviour
{
    const float Search = 100;                                   // units

    public float holdTime = 0.8f;                               // seconds
    public SceneObject mark;                                    // a template: what lies on the ground meanwhile

    RigidBody body;
    SceneObject laid;
    float weight;

    public override void OnWake()
    {
        body = Get<RigidBody>();
        weight = body.GravityScale;
    }

    public override void OnEnabled()
    {
        body.GravityScale = 0;
        if (mark != null && Physics.RayCast(Transform.Position.Flat(), -Vector2.UnitY, Search, LayerMask.Of(Layers.Ground), out var hit)) laid = Copy(mark, hit.Point.At(0.1f), Quaternion.Identity);
        Run(Fall());
    }

    IEnumerator<Wait> Fall()
    {
        yield return Wait.Seconds(holdTime);
        body.GravityScale = weight;
    }

    public override void OnDisabled()
    {
        if (laid != null) Destroy(laid);
    }
}
