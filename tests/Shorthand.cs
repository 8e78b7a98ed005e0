using TamselFramework;

namespace Tests;

/// <summary>Short words for what most tests ask of the running game. Every test file sees them.</summary>
internal static class Shorthand
{
    public static VZ_UserStatusManager Status => VZ_UserStatusManager.Instance;
    public static VZ_UserItemManager Items => VZ_UserItemManager.Instance;

    public static int Count(int item) => Items.GetCount(item);

    public static void SetCount(int item, int count) => Items.AddItem(item, count - Count(item));

    public static void Raise<T>(T news) where T : MarloGameEvent => MarloEventManager.Instance.Raise(news);

    /// <summary>All events of that class from now on.</summary>
    public static List<T> Hear<T>() where T : MarloGameEvent
    {
        List<T> heard = [];
        MarloEventManager.Instance.AddListener<T>(heard.Add);
        return heard;
    }

    /// <summary>All that can be read on an object and below it.</summary>
    public static List<string> TextsOf(SceneObject obj) => obj.GetAllInChildren<Text>().ConvertAll(text => text.Value);

    /// <summary>Keeps everybody else from reading the file until it is disposed, which a lack of rights would not do for root.</summary>
    public static FileStream Unreadable(string path) => new(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);

    extension(HeadlessGame game)
    {
        /// <summary>How many popups count themselves as open on the stage of a gallery scene.</summary>
        public int PopupCount => game.Host.Scenes.Find<Gallery.GalleryStage>()!.PopupCount;

        public bool Shows<T>() where T : class => game.Host.Scenes.Find<T>() != null;

        /// <summary>Plays until that event, and starts again from what those files held then: as after a process that was killed there.</summary>
        public void KillAt<T>(params string[] files) where T : MarloGameEvent
        {
            List<byte[]?>? saved = null;
            MarloEventManager.Instance.AddListener<T>(_ => saved ??= [.. files.Select(game.Host.Storage.Read)]);
            game.Until(() => saved != null);
            game.Restart(() =>
            {
                using var storage = new Storage(game.Folder);
                foreach (var (file, bytes) in files.Zip(saved!))
                    storage.Write(file, bytes);
            });
        }
    }
}
