/*
 * Checks translated texts, the labels that show them and the choice of language. Each test has its
 * own temporary folder as storage, so a second start within a test finds what the first one saved.
 * Managers are reached through their static instances, which is why a start disposes the old host
 * before it creates the next. Tables are not loaded by the start; a test that needs texts loads
 * them itself.
 */
using Engine;

namespace Tests.App;

public sealed class TextTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("texts").FullName;
    private Host host;

    public TextTests() => host = Start("en");

    public void Dispose()
    {
        // The host goes first, so that it is finished with the folder before the folder is
        // deleted.
        host.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private static TranslateManager Texts => TranslateManager.Instance;

    private Host Start(string language)
    {
        // On the call from the constructor there is no host yet, hence the null check.
        host?.Dispose();
        host = new Host(new HostOptions
        {
            Assets = new ShippedFiles(), Storage = new Storage(folder), Device = new Device { Language = language, Country = "ID" },
        });
        return host;
    }

    /// <summary>
    /// The raw string keeps both backslashes, so after JSON parsing the text holds a backslash and
    /// an n, not a line break.
    /// </summary>
    private static void LoadTexts() => VZ_GDEDataManagerEx.Load("""
        { "Translate": [
          { "id": 0, "TextId": "UI_Common_Level", "Translation_En": "Level\\n{0}", "Translation_ID": "Tingkat {0}" },
          { "id": 1, "TextId": "UI_Button_OK", "Translation_En": "OK", "Translation_ID": "Oke" } ] }
        """);

    private TextLocalization Label(LanguageEnum id)
    {
        var label = new TextLocalization { _localizeId = id };
        // The label shares its object with a Text, and it joins a scene so that the host can run
        // it.
        host.Scenes.Add(new SceneObject { Components = { new Text(), label } });
        return label;
    }

    [Fact]
    public void The_first_start_follows_the_device_and_later_ones_the_choice()
    {
        // The constructor's start in "en" does not settle the language: "in" still leads to ID
        // here. Once that is set, a later start in "en" no longer changes it.
        Start("in");
        Assert.Equal(LanguageCode.ID, Texts.CurrentLanguage);
        Assert.True(VZ_UserDollarManager.Instance.IsInIDA);
        Start("en");
        Assert.Equal(LanguageCode.ID, Texts.CurrentLanguage);
    }

    [Fact]
    public void Texts_are_there_as_soon_as_the_tables_are()
    {
        // Before the tables are loaded, a key comes back as its own text.
        Assert.Equal("UI_Button_OK", Texts.Translate("UI_Button_OK"));
        LoadTexts();
        Assert.Equal("OK", Texts.Translate("UI_Button_OK"));
        Assert.Equal("Level\n{0}", Texts.Translate("UI_Common_Level"));
        // Without values the written \n turns into a line break; with a value it stays as two
        // characters. The "$0" in the price is inserted as it stands.
        Assert.Equal("Level\\n$0.50", Texts.Translate("UI_Common_Level", "$0.50"));
    }

    [Fact]
    public void A_label_takes_values_and_another_language_in_place()
    {
        LoadTexts();
        var label = Label(LanguageEnum.UI_Common_Level);
        label.SetParam(LocalizParam.Param0, "12", refresh: true);
        // Setting the same parameter again replaces "12", so the template must survive the first
        // filling.
        label.SetParam(LocalizParam.Param0, "$0.50", refresh: true);
        Assert.Equal("Level\n$0.50", label.text);
        // An inactive label must still follow the change of language and keep its value.
        label.Object.Active = false;
        Texts.ChangeLanguage(LanguageCode.ID);
        Assert.Equal("Tingkat $0.50", label.text);
        Assert.Equal(("", 169), (Label(LanguageEnum.end).text, (int)LanguageEnum.end));
    }

    [Fact]
    public void A_look_keeps_its_name_in_the_other_language()
    {
        var text = new Text();
        Texts.InitTextComponent(text, null, "OutlineBlue");
        // The expected width is 3.4 / 48, about 0.0708.
        Assert.Equal((3 + 0.4f) / 48, text.Look.OutlineWidth, 0.0001f);
        Texts.ChangeLanguage(LanguageCode.ID);
        // No look is named this time, so the name has to come from the first call.
        Texts.InitTextComponent(text);
        Assert.Equal("OutlineBlue", text.Look.Name);
    }

    [Fact]
    public void A_stalker_shows_what_the_other_text_shows()
    {
        Text other = new(), own = new();
        host.Scenes.Add(new SceneObject { Components = { other } });
        host.Scenes.Add(new SceneObject { Components = { own, new TextStalker { stalkingTarget = other, selfText = own } } });
        other.Value = "380";
        // The copy is made during a step, not when the value is set.
        host.Step(0.1f);
        Assert.Equal("380", own.Value);
    }
}
