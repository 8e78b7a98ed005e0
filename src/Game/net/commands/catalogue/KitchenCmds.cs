/*
 * Defines paired fetch and upload commands for the kitchen's values, singly and in groups. A fetch
 * leaves the answer in its own fields through Reply and doesn't touch the player's status. An
 * upload sends its fields through Request and expects the plain reply under "normalcmd_respond".
 * The two unlock uploads take their value from Status when they are made; the other uploads start
 * at 0 or with empty lists and depend on the code that makes them.
 */
using TamselFramework;

// What the server keeps of the kitchen. No flow of the game sends these.

public sealed class FetchCookingBeginsCmd : FetchCmd
{
    public long CookingBegin;

    public FetchCookingBeginsCmd() => SetFetchCmd("fetchcookingbegins", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("CookingBegin", ref CookingBegin);
}

public sealed class UploadCookingBeginsCmd : UploadCmd
{
    /// <summary>
    /// Starts at 0 and isn't taken from Status, so it has to be set before the send; otherwise 0 is
    /// what the server gets.
    /// </summary>
    public long CookingBegin;

    public UploadCookingBeginsCmd() => SetUploadCmd("uploadcookingbegins", normalRespond: true, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("CookingBegin", ref CookingBegin);
}

public sealed class FetchKitchenStoreUnlockTimesCmd : FetchCmd
{
    /// <summary>
    /// Stays 0 until a reply brings a value, so 0 alone doesn't show that the server answered.
    /// </summary>
    public int KitchenStoreUnlockTimes;

    public FetchKitchenStoreUnlockTimesCmd() => SetFetchCmd("fetchkitchenstoreunlocktimes", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("KitchenStoreUnlockTimes", ref KitchenStoreUnlockTimes);
}

public sealed class UploadKitchenStoreUnlockTimesCmd : UploadCmd
{
    /// <summary>
    /// A snapshot from the moment the command is made. If the count goes from 2 to 3 before the
    /// send, this command still carries 2.
    /// </summary>
    public int KitchenStoreUnlockTimes = Status.GetKitchenStoreUnlockTimes();

    public UploadKitchenStoreUnlockTimesCmd() => SetUploadCmd("uploadkitchenstoreunlocktimes", normalRespond: true, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("KitchenStoreUnlockTimes", ref KitchenStoreUnlockTimes);
}

public sealed class FetchKitchenUnlockIndexCmd : FetchCmd
{
    public int KitchenUnlockIndex;

    public FetchKitchenUnlockIndexCmd() => SetFetchCmd("fetchkitchenunlockindex", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("KitchenUnlockIndex", ref KitchenUnlockIndex);
}

public sealed class UploadKitchenUnlockIndexCmd : UploadCmd
{
    /// <summary>
    /// Taken from Status before the constructor's body runs, which works because Status is static.
    /// A later unlock needs a new command, as does every new send.
    /// </summary>
    public int KitchenUnlockIndex = Status.GetKitchenUnlockIndex();

    public UploadKitchenUnlockIndexCmd() => SetUploadCmd("uploadkitchenunlockindex", normalRespond: true, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("KitchenUnlockIndex", ref KitchenUnlockIndex);
}

public sealed class FetchReadyFoodCmd : FetchCmd
{
    public List<int> ReadyFoodKeys = [];
    public List<int> ReadyFoodValues = [];

    public FetchReadyFoodCmd() => SetFetchCmd("fetchreadyfood", multi: false);

    protected override void Reply(IArchive archive)
    {
        // Keys and values come as two separate arrays, and nothing here compares their lengths.
        // Code that joins them by position should check that first.
        archive.DoSomething("ReadyFoodKeys", ReadyFoodKeys);
        archive.DoSomething("ReadyFoodValues", ReadyFoodValues);
    }
}

public sealed class UploadReadyFoodCmd : UploadCmd
{
    /// <summary>
    /// Fill both lists together and in the same order, because the arrays go out separately and
    /// carry no other link between a key and its value.
    /// </summary>
    public List<int> ReadyFoodKeys = [];
    public List<int> ReadyFoodValues = [];

    public UploadReadyFoodCmd() => SetUploadCmd("uploadreadyfood", normalRespond: true, multi: true);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("ReadyFoodKeys", ReadyFoodKeys);
        archive.DoSomething("ReadyFoodValues", ReadyFoodValues);
    }
}

public sealed class FetchRecipeIdsCmd : FetchCmd
{
    public List<int> RecipeIds = [];

    public FetchRecipeIdsCmd() => SetFetchCmd("fetchrecipeids", multi: false);

    protected override void Reply(IArchive archive) => archive.DoSomething("RecipeIds", RecipeIds);
}

public sealed class UploadRecipeIdsCmd : UploadCmd
{
    public List<int> RecipeIds = [];

    /// <summary>
    /// An upload may overlap an earlier one of the same id, so the replies can't be told apart by
    /// id, only by uuid.
    /// </summary>
    public UploadRecipeIdsCmd() => SetUploadCmd("uploadrecipeids", normalRespond: true, multi: true);

    protected override void Request(IArchive archive) => archive.DoSomething("RecipeIds", RecipeIds);
}

public sealed class FetchUserKitchenCmd : FetchCmd
{
    public long CookingBegin;
    public List<int> RecipeIds = [];
    public List<int> ReadyFoodKeys = [];
    public List<int> ReadyFoodValues = [];

    public FetchUserKitchenCmd() => SetFetchCmd("fetchuserkitchen", multi: false);

    /// <summary>
    /// Reads in one reply what three of the single fetches above ask for separately, under the same
    /// keys.
    /// </summary>
    protected override void Reply(IArchive archive)
    {
        archive.DoSomething("CookingBegin", ref CookingBegin);
        archive.DoSomething("RecipeIds", RecipeIds);
        archive.DoSomething("ReadyFoodKeys", ReadyFoodKeys);
        archive.DoSomething("ReadyFoodValues", ReadyFoodValues);
    }
}

public sealed class UploadUserKitchenCmd : UploadCmd
{
    public long CookingBegin;
    public List<int> RecipeIds = [];
    public List<int> ReadyFoodKeys = [];
    public List<int> ReadyFoodValues = [];

    public UploadUserKitchenCmd() => SetUploadCmd("uploaduserkitchen", normalRespond: true, multi: true);

    /// <summary>
    /// The whole group goes out whatever was filled in: a list left empty is still handed to the
    /// archive, and CookingBegin left alone goes as 0.
    /// </summary>
    protected override void Request(IArchive archive)
    {
        archive.DoSomething("CookingBegin", ref CookingBegin);
        archive.DoSomething("RecipeIds", RecipeIds);
        archive.DoSomething("ReadyFoodKeys", ReadyFoodKeys);
        archive.DoSomething("ReadyFoodValues", ReadyFoodValues);
    }
}

public sealed class FetchUserRecipeCmd : FetchCmd
{
    public List<int> RecipeLevelKeys = [];
    /// <summary>
    /// A byte holds 0 to 255, while UploadUserRecipeCmd sends this key from a list of int. A level
    /// above 255 would not fit here.
    /// </summary>
    public List<byte> RecipeLevelValues = [];

    public FetchUserRecipeCmd() => SetFetchCmd("fetchuserrecipe", multi: false);

    protected override void Reply(IArchive archive)
    {
        archive.DoSomething("RecipeLevelKeys", RecipeLevelKeys);
        archive.DoSomething("RecipeLevelValues", RecipeLevelValues);
    }
}

public sealed class UploadUserRecipeCmd : UploadCmd
{
    public List<int> RecipeLevelKeys = [];
    public List<int> RecipeLevelValues = [];

    public UploadUserRecipeCmd() => SetUploadCmd("uploaduserrecipe", normalRespond: true, multi: true);

    protected override void Request(IArchive archive)
    {
        archive.DoSomething("RecipeLevelKeys", RecipeLevelKeys);
        archive.DoSomething("RecipeLevelValues", RecipeLevelValues);
    }
}
