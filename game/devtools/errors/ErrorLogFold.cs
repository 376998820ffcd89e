/// Which parts of the list are folded out.
public class ErrorLogFold
{
    public bool levelFold, fxFold, bundleFold, soundFold, animFold, otherFold;
}
