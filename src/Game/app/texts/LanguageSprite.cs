/// <summary>Pictures with one version for each language; the name is that of the picture in the language's atlas.</summary>
public enum LanguageSprite
{
    shop = 0, free = 1, loginBk = 2, loginpic = 3, redeemIcon = 4, dailyBonus = 5, redeem = 6, luckySpin = 8, redeemTarget = 12, exchange = 13,
    Dollar = 300, Dollar2 = 301, spinDollar1 = 302, spinDollar2 = 303, spinDollar3 = 304, levelpassdollar = 305, dollarIcon = 306, showSpin = 307,
    end = 308,
}
