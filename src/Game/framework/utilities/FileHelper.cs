/// <summary>Files of the game's own folder; paths are relative to it.</summary>
public static class FileHelper
{
    public static bool CopyFile(string oldPath, string newPath, bool overwrite)
    {
        var storage = Host.Current.Storage;
        if (storage.Read(oldPath) is not { } bytes || !overwrite && storage.Has(newPath))
        {
            Host.Current.Log.Warning("File is already existed. Can not copy");
            return false;
        }

        storage.Write(newPath, bytes);
        return true;
    }

    /// <summary>Makes the folder if it is not there, and returns its path.</summary>
    public static string CreateFolder(string path, string FolderName)
    {
        var folder = Path.Combine(path, FolderName);
        Directory.CreateDirectory(Host.Current.Storage.PathOf(folder));
        return folder;
    }

    public static bool RenameFile(string oldpath, string newpath)
    {
        var storage = Host.Current.Storage;
        if (storage.Read(oldpath) is not { } bytes || storage.Has(newpath))
            return false;

        storage.Write(newpath, bytes);
        storage.Delete(oldpath);
        return true;
    }

    /// <summary>A file that was shipped with the game, or none.</summary>
    public static byte[]? ReadFromStreamingAsset(string path)
    {
        var bytes = Host.Current.Assets.Bytes(path);
        if (bytes == null)
            Host.Current.Log.Warning($"ReadFromStreamingAsset Error: not found path = {path}");
        return bytes;
    }
}
