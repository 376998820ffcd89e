/// A piece of cloth that swings.
// later: swinging.
public class ClothVerlet : Behaviour
{
    public Color myColor = Color.White;
}
