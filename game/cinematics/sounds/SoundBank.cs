/// Sounds that a level needs beside those that are always there.
public class SoundBank
{
    public BundleReference soundBankBundlename;
    public bool persistent;
}
