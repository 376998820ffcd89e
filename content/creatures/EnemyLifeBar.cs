namespace Brondelix.Content;

/// The little tube over a foe that was hit. Crimson is the life it has left, and pale what it has just lost.
public sealed class EnemyLifeBar : ContentPart
{
    const float Size = 0.075f;                      // units for each unit of the drawing
    const float Length = 64, Height = 18, WallThickness = 4;
    const int SortingOrder = 4;

    public override void Add(Pack pack) => pack.AddResource("EnemyLifeBar", Make());

    /// Code finds the parts by their place: the third child is the life just lost, the fourth the life left.
    public static SceneObject Make() => Template("EnemyLifeBar").With<CanvasGroup>(g => g.alpha = 0).With<FollowPosition>()
        .With<LockGamePosition>(l =>
        {
            (l.lockZRotation, l.isWorldRotation, l.lockDirection) = (true, true, true);
            (l.lockXScale, l.lockYScale, l.xScaleValue, l.yScaleValue, l.isIgnoringParentLocalScale) = (true, true, Size, Size, true);
            l.lockZScale = true;
        })
        .Child("Shadow", o => Tube(o, SortingOrder, new(1, -2)).Get<Image>().color = Color.Black.WithAlpha(0.3f))
        .Child("Tube", o => Tube(o, SortingOrder + 1, Vector2.Zero))
        .Child("Lost", o => Juice(o, "fight/juice-lost", SortingOrder + 2))
        .Child("Life", o => Juice(o, "fight/juice-life", SortingOrder + 3));

    static SceneObject Tube(SceneObject o, int order, Vector2 at) => Picture(o, "fight/foe-tube", order, new(Length, Height), new(0.5f), at);

    // The juice shrinks towards its left end.
    static void Juice(SceneObject o, string art, int order) =>
        Picture(o, art, order, new(Length - 2 * WallThickness, Height - 2 * WallThickness), new(0, 0.5f), new(WallThickness - Length / 2, 0));

    static SceneObject Picture(SceneObject o, string art, int order, Vector2 size, Vector2 pivot, Vector2 at) => o
        .With<CanvasRect>(r => (r.Pivot, r.Size, r.LocalPosition) = (pivot, size, at))
        .With<Image>(image => (image.sprite, image.order) = (Drawings.Art(art), order));
}
