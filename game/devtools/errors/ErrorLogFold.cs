/// Which parts of the error list are unfolded.
public class ErrorLogFold
{
    public bool levelFold, fxFold, bundleFold, soundFold, animFold, otherFold;
}
