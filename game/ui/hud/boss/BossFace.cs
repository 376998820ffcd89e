/// The face and the name that the boss's bar shows for this creature.
public class BossFace : Behaviour
{
    public Sprite calm, hurt;
    [I2Term] public string nameTerm = "", lineTerm = "";     // what he is called, and what his card says below
}
