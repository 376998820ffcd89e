/// An action, as the parameters of enemies and heroes hold it.
public class MappedInput
{
    public int inputId;
}
