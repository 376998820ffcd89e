/// The name of an effect that a hero gets once and then keeps.
public class FxFollower
{
    [FxName] public string fxFollower = "";
}
