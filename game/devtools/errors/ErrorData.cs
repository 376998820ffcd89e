/// The errors of a run, by scene.
public class ErrorData : SerializedDictionary<string, ErrorDataLog>
{
    public void Add(SerializedDictionary<string, ErrorDataLog> other)
    {
        foreach (var (scene, errors) in other)
            if (TryGetValue(scene, out var known)) known.Add(errors);
            else this[scene] = errors;
    }
}
