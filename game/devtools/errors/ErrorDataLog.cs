/// The errors of a scene, sorted by kind, without duplicates.
public class ErrorDataLog
{
    public List<string> fxErrors = new(), bundleErrors = new(), soundErrors = new(), animErrors = new(), otherErrors = new();

    List<string>[] All => [fxErrors, bundleErrors, soundErrors, animErrors, otherErrors];

    public void AddError(ErrorLog logType, string error)
    {
        if (!Enum.IsDefined(logType)) throw new ArgumentOutOfRangeException(nameof(logType));
        All[(int)logType].AddUniqueList(error);
    }

    public void Add(ErrorDataLog errorDataLog)
    {
        foreach (var (own, others) in All.Zip(errorDataLog.All))
            foreach (string error in others) own.AddUniqueList(error);
    }
}
