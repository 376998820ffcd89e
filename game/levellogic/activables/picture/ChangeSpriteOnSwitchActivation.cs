/// Shows one drawing while it is activated and another while it isn't: a lever, a lamp.
public class ChangeSpriteOnSwitchActivation : Activable, IChecked
{
    public Sprite onSprite, offSprite;

    SpriteRenderer spriteRenderer;

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (Get<SpriteRenderer>() == null) yield return new(nameof(onSprite), "can't be shown: put a SpriteRenderer on the same object");
    }

    public override void OnEnabled()
    {
        spriteRenderer = Get<SpriteRenderer>();
        ChangeSprite(false);
    }

    public override void Activate() => ChangeSprite(true);
    public override void Deactivate() => ChangeSprite(false);

    public void ChangeSprite(bool activated)
    {
        if (spriteRenderer != null) spriteRenderer.sprite = activated ? onSprite : offSprite;
    }
}
