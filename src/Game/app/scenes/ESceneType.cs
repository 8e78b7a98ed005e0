public enum ESceneType
{
    None,
    GameMainMenu,
    GameLoading, // the home map
    GameOrmunMain, // the puzzle
    Count,
}
