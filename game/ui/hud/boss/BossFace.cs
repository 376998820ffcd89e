/// The face and the name that the boss's bar shows for this creature.
public class BossFace : Behaviour
{
    public Sprite calm, hurt;
    [I2Term] public string nameTerm = "", secondLineTerm = ""; // the boss's name; the line below it on his card
}
