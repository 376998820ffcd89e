// later: the glyphs of each controller.
public class InputVisual : SingletonTavik<InputVisual>
{
    public class ControllerEntry;
}
