/// Shows the riding hero on the back of an enemy, which wears the hero's colours meanwhile.
public class Saddle : Behaviour
{
    public AI2DController body;
    public float[] hips = [];                                   // units from each hero's feet up to the seat
    public string ride = "Ride";                                // the hero's animation in the saddle

    SceneObject figure;
    PlayerControllerCustom shown;

    PlayerControllerCustom Rider => body.stateMachine is ControlledStateMachine { HasRider: true } machine ? machine.playerController : null;

    public override void OnLateFrame()
    {
        var rider = Rider;
        if (rider != shown) Seat(rider);
    }

    void Seat(PlayerControllerCustom rider)
    {
        PutAway();
        if (rider == null) return;
        shown = rider;
        int hero = rider.UniquePlayerPrefabID;
        body.ChangeSkin(hero + 1, true, false);                 // skin 0 is the enemy's own
        if (rider.onlyGraphicPrefab == null) return;
        figure = PrefabPool.Instantiate(rider.onlyGraphicPrefab, Transform);
        figure.Transform.SetLocal(new(0, (uint)hero < hips.Length ? -hips[hero] : 0, -0.01f), Quaternion.Identity, Vector3.One);
        if (figure.Get<CustomAnimator>().Is(out var pictures)) pictures.updateInUnscaledTime = false;
        if (figure.Get<MeshRenderer>().Is(out var mesh) && rider.graphics.Get<MeshRenderer>().Is(out var own)) (mesh.outline, mesh.outlineWidth, mesh.nearer) = (own.outline, own.outlineWidth, own.nearer);
        if (!figure.Get<Animator>().Is(out var animator)) return;
        animator.unscaled = false;
        animator.Play(ride);
    }

    void PutAway()
    {
        if (figure != null) PrefabPool.Release(figure);
        (figure, shown) = (null, null);
    }

    public override void OnDisabled() => PutAway();
}
