/// Shows an effect when something touches this object.
public class SpawnFxOnTrigger : Behaviour
{
    [FxName] public string fxToSpawn;
    public Transform positionToSpawn;
    public LayerMask layerMask;
    public bool trigger = true;                         // if off, solid contacts set off the effect
    public bool pooling = true;
    public bool triggerOnlyOnce;
    public bool camShake;
    public ShakeCam.ShakeCamPreset shakeCamPreset = ShakeCam.ShakeCamPreset.normal;

    bool isSpent;                                       // with `triggerOnlyOnce`: the effect was shown, and further contacts in the same frame must not show it again

    public override void OnTriggerEnter(Contact contact)
    {
        if (trigger) Touched(contact);
    }

    public override void OnCollisionEnter(Contact contact)
    {
        if (!trigger) Touched(contact);
    }

    void Touched(Contact contact)
    {
        if (isSpent || !layerMask.Has(contact.Other.Layer)) return;
        if (positionToSpawn != null) FxSpawner.SpawnFx(fxToSpawn, positionToSpawn.Position, pooling, null);
        if (camShake && ShakeCam.ShakeCamInstance.Is(out var shake)) shake.StartCamShake(shakeCamPreset);
        isSpent = triggerOnlyOnce;
        if (isSpent) Destroy(this);
    }
}
