/// <summary>Messages of the cash-out, redeem and verification dialogs.</summary>
public enum Notice
{
    ConnectFail,
    ErrorCode1,
    ErrorCode2,
    ErrorCode3,
    CashoutFail,
    ErrorCode4,
    ErrorCode5,
    ErrorCode6,
    ErrorCode7,
    ErrorCode8,
    ErrorCode9,
    ErrorCode10,
    VerifyFail,
    end,
}
