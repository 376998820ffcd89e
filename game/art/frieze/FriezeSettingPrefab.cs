namespace Tavik.Visual;

/// Settings that an editing tool leaves on a piece of level art when it makes a frieze of the piece: a band along the edge of a ground.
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
