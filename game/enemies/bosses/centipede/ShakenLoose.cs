/// A thing that was shaken loose hangs in the air for a moment, with a shadow below it, and then falls.
/// If it is still whole on the ground, heroes can lift and throw it.
public class ShakenLoose : Behaviour
{
    const float GroundSearchRange = 100;                        // units

    public float hoverTime = 0.8f;                              // seconds
    public SceneObject mark;                                    // template of the shadow, which lies on the ground until the thing lands
    public SceneObject shownInAir, shownOnGround;               // parts of it: one shown only in the air, one only on the ground

    RigidBody body;
    Grabbable grip;
    SceneObject shownMark;
    float weight;

    public override void OnWake()
    {
        (body, grip) = (Get<RigidBody>(), Get<Grabbable>());
        weight = body.GravityScale;
    }

    public override void OnEnabled()
    {
        body.GravityScale = 0;
        SetLanded(false);
        if (mark != null && Physics.RayCast(Transform.Position.Flat(), -Vector2.UnitY, GroundSearchRange, LayerMask.Of(Layers.Ground), out var hit)) shownMark = Copy(mark, hit.Point.WithZ(0.1f), Quaternion.Identity);
        Run(Fall());
    }

    IEnumerator<Wait> Fall()
    {
        yield return Wait.Seconds(hoverTime);
        body.GravityScale = weight;
    }

    public override void OnCollisionEnter(Contact contact)
    {
        if (contact.Other.Layer == Layers.Ground) SetLanded(true);
    }

    void SetLanded(bool isDown)
    {
        if (shownInAir != null) shownInAir.Active = !isDown;
        if (shownOnGround != null) shownOnGround.Active = isDown;
        if (grip != null) grip.Enabled = isDown;
        if (isDown) RemoveMark();
    }

    void RemoveMark()
    {
        if (shownMark != null) Destroy(shownMark);
        shownMark = null;
    }

    public override void OnDisabled() => RemoveMark();
}
