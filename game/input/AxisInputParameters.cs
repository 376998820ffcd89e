/// How far a stick must be pushed, and to which side.
public class AxisInputParameters
{
    public float neededValue;

    public AxisInputParameters() { }
    public AxisInputParameters(float neededValue) => this.neededValue = neededValue;
}
