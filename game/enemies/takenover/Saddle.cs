/// Shows the riding hero on the back of an enemy, which wears the hero's colours meanwhile.
public class Saddle : Behaviour
{
    public AI2DController body;
    public float[] hipHeights = [];                             // units from each hero's feet up to the hips, which rest on the saddle
    public string rideAnimation = "Ride";                       // the hero's animation in the saddle

    SceneObject figure;
    PlayerControllerCustom shownRider;

    PlayerControllerCustom Rider => body.stateMachine is ControlledStateMachine { HasRider: true } machine ? machine.playerController : null;

    public override void OnLateFrame()
    {
        var rider = Rider;
        if (rider != shownRider) Seat(rider);
    }

    void Seat(PlayerControllerCustom rider)
    {
        RemoveRider();
        if (rider == null) return;
        shownRider = rider;
        int hero = rider.UniquePlayerPrefabID;
        body.ChangeSkin(hero + 1, true, false);                 // skin 0 is the enemy's own
        if (rider.onlyGraphicPrefab == null) return;
        figure = PrefabPool.Instantiate(rider.onlyGraphicPrefab, Transform);
        figure.Transform.SetLocal(new(0, (uint)hero < hipHeights.Length ? -hipHeights[hero] : 0, -0.01f), Quaternion.Identity, Vector3.One);
        if (figure.Get<CustomAnimator>().Is(out var pictures)) pictures.updateInUnscaledTime = false;
        if (figure.Get<MeshRenderer>().Is(out var mesh) && rider.graphics.Get<MeshRenderer>().Is(out var own)) (mesh.outlineMaterial, mesh.outlineWidth, mesh.sortingOffset) = (own.outlineMaterial, own.outlineWidth, own.sortingOffset);
        if (!figure.Get<Animator>().Is(out var animator)) return;
        animator.unscaled = false;
        animator.Play(rideAnimation);
    }

    void RemoveRider()
    {
        if (figure != null) PrefabPool.Release(figure);
        (figure, shownRider) = (null, null);
    }

    public override void OnDisabled() => RemoveRider();
}
