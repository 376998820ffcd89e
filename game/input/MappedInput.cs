/// The number of an action, for the parameters of enemies and heroes.
public class MappedInput
{
    public int inputId;
}
