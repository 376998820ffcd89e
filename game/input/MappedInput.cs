/// An input action, such as a jump, given by its number in `ActionId`.
public class MappedInput
{
    public int inputId;
}
