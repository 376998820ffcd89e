namespace Tavik.Visual;

/// What an editing tool notes on a piece of level art that it turns into a band.
public class FriezeSettingPrefab : Behaviour
{
    public const float margin = 3.5f, cornerMargin = 3.5f, cornerOrderingAdjust = 0.05f, positionZ = 1, positionY = -0.3f, orderingZ = -2;

    public Transform start, end;
    public SceneObject mainVisual;
    public float widthRatio = 1;
    public Sprite sprite;
    public SceneObject friezeModel;
    public string baseNameOptional;
    public float marginAdjust;
}
