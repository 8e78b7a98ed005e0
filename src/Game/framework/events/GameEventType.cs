/// <summary>Two sets of names share these numbers, so a value can't be told by its name: never print or parse it.</summary>
public enum GameEventType
{
    GAME_START_OVER = 0,
    GAME_END_OVER = 1,
    GAME_COMPLETE_VIEW_SHOW_OVER = 2,
    GAME_DESTORY = 3,

    begin = 0,
    OnClose_BuyShopSuccessEnd = 1,
    end = 2,
}
