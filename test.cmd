@echo off
setlocal
rem Builds everything and passes the tests.
cd /d "%~dp0"
dotnet build -m:1 --nologo -v q -clp:NoSummary || exit /b 1
build\bin\content\debug\content.exe || exit /b 1
dotnet build\bin\tests\debug\tests.dll %*
