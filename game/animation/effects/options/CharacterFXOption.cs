/// One way in which an effect reacts to its character.
public class CharacterFXOption
{
    public bool enabled;

    public CharacterFX FX { get; set; }
    public CustomBehavior Controller { get; private set; }

    public virtual void OnActivation(CustomBehavior character)
    {
        if (enabled) Controller = character;
    }

    public virtual void OnDeactivation() { }
    public virtual void Update() { }
    public virtual void FixedUpdate() { }
    public virtual void LateUpdate() { }

    protected void EndEffect()
    {
        FX.Deactivate();
        PrefabPool.Release(FX.Object);
    }

    protected IEnumerator<Wait> EndEffectAfter(Wait wait)
    {
        yield return wait;
        EndEffect();
    }
}
