/// Base of components that do something when the `Destructible` beside them breaks.
public abstract class DestructionListener : Behaviour, IChecked
{
    protected Destructible destructible;

    public override void OnEnabled()
    {
        if (Get<Destructible>().Is(out destructible)) destructible.DestroyedEvent += OnBroken;
    }

    public override void OnDisabled()
    {
        if (destructible != null) destructible.DestroyedEvent -= OnBroken;
    }

    protected abstract void OnBroken();

    public IEnumerable<Mistake> SetupMistakes() => this.Needs<Destructible>();
}
