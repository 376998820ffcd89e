/// When the effect appears, it points to where its character is looking or moving.
public class FXOptionHorizontalFlipper : CharacterFXOption
{
    public enum FlipType { ControllerDirection = 0, MovementDirection = 1 }

    static readonly Vector3 mirror = new(-1, 1, 1);

    public FlipType flipAccordingTo;
    public bool invert, invertEmitters = true;

    bool wasFlipped, done;

    public override void OnActivation(CustomBehavior character)
    {
        base.OnActivation(character);
        wasFlipped = done = false;
    }

    public override void LateUpdate()
    {
        if (done) return;
        done = true;
        if (Controller == null) return;
        float way = flipAccordingTo == FlipType.MovementDirection ? Controller.RigidB2D.Velocity.X : Controller.GetSpriteDirection();
        if (way < 0 != invert) Flip();
    }

    public override void OnDeactivation()
    {
        if (wasFlipped) Flip();
    }

    void Flip()
    {
        wasFlipped = !wasFlipped;
        var place = FX.Transform;
        place.Position -= new Vector3(2 * FX.offset.X, 0, 0);
        place.LocalScale *= mirror;
        if (!invertEmitters)
        {
            place.LocalRotation = place.LocalRotation with { Z = -place.LocalRotation.Z };
            return;
        }
        foreach (var emitter in FX.ParticleSystems) emitter.Transform.LocalScale *= mirror;
    }
}
