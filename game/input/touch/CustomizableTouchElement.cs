/// Stands for a touch button, or a group of them, on the page where players arrange them.
public class CustomizableTouchElement : Behaviour
{
    public Image touchRegionImage;
    public CanvasRect elementRect, touchRegion;                 // the control's place; the square that reacts to touch
    public float minSize = 100, maxSize = 350;
    public bool canResize = true;

    [NotStored] public CustomizableTouchManager CustomTouchManager;
    [NotStored] public Vector2 defaultPosition, lastValidPosition;
    [NotStored] public float defaultSize, lastValidSize;

    /// Whether the place or size differs from the last saved one.
    public bool IsChanged => (elementRect.AnchoredPosition, touchRegion.Width) != (lastValidPosition, lastValidSize);

    public void SaveCurrentValueAsDefault() => (defaultPosition, defaultSize) = (elementRect.AnchoredPosition, touchRegion.Width);
    public void SaveCurrentValueAsLastValid() => (lastValidPosition, lastValidSize) = (elementRect.AnchoredPosition, touchRegion.Width);
    public void ResetToDefault() => Set(defaultPosition, defaultSize);
    public void ResetToLastValid() => Set(lastValidPosition, lastValidSize);

    public void Set(Vector2 position, float size)
    {
        elementRect.AnchoredPosition = position;
        ResizeTouchRegion(size);
    }

    public void ResizeTouchRegion(float newSize)
    {
        if (!canResize) return;
        float size = Math.Clamp(newSize, minSize, maxSize);
        touchRegion.Size = new(size, size);
    }

    public void EnlargeTouchRegion(float delta) => ResizeTouchRegion(touchRegion.Width + delta);

    public bool IsTouch(Vector2 screenPoint) => touchRegion.Contains(screenPoint);

    public void MarkAsSelected(bool selected) =>
        touchRegionImage.color.A = (selected ? CustomTouchManager.selectedElementAlpha : CustomTouchManager.unselectedElementAlpha) / 256;
}
