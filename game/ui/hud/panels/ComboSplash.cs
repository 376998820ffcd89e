/// The splash behind a combo's number, and the fuse under it that burns down until the combo ends. They come and go with the number.
public class ComboSplash : Behaviour
{
    public int hero;
    public Text number;
    public CanvasGroup group;
    public Image splash, fuse;
    public Image rim;                           // rim of the hero's lantern, which has the player's colour
    public CanvasRect spark;                    // moves within the fuse's rectangle

    const float SparkSpin = 700;                // degrees a second

    public override void OnLateFrame()
    {
        group.alpha = number.Object.Active ? number.color.A : 0;
        if (group.alpha == 0 || !GlobalGameplayManager.singleton.Is(out var game)) return;
        float left = game.GetComboTimeLeftRatio(hero);
        splash.color = rim.color;
        (fuse.fillAmount, spark.Object.Active) = (left, left > 0);
        spark.AnchorMin = spark.AnchorMax = spark.AnchorMin with { X = left };
        spark.Transform.LocalAngle += SparkSpin * Clock.Delta;
    }
}
